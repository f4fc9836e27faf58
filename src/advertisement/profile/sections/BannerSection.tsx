/*
 * Draws the advertisement's banner with a gap of 10 below it, or nothing if there is no banner.
 */
import { StyleSheet } from 'react-native';
import { BannerCardComponent } from '../../../kit/cards/BannerCardComponent';
import type { SectionProps } from './sections';

export const BannerSection = ({ advertisement: { banner } }: SectionProps) =>
  banner && <BannerCardComponent banner={banner} containerStyle={styles.card} />;

const styles = StyleSheet.create({ card: { marginBottom: 10 } });
