import { StyleSheet, View } from 'react-native';
import { colors } from '../../../kit/theme/colors';
import { useScreen } from '../../../kit/theme/screen';
import { shadow } from '../../../kit/theme/shadow';
import type { SectionProps } from '../sections/sections';
import { BottomDetailsBoxComponent } from './BottomDetailsBoxComponent';
import { CarouselComponent } from './CarouselComponent';
import { NavigationBarComponent } from './NavigationBarComponent';
import { TopDetailsBoxComponent } from './TopDetailsBoxComponent';

export interface HeaderProps extends SectionProps {
  /** The owner sees the home's status and how long it stays, and has nothing to like. */
  isOwner?: boolean;
}

/** The pictures of a home, and on a card over their lower edge what it is and what it costs. */
export function AdvertisementHeader({ advertisement, isOwner = false }: HeaderProps) {
  const { width } = useScreen();
  return (
    <View>
      <CarouselComponent advertisement={advertisement} isOwner={isOwner} />
      <NavigationBarComponent advertisement={advertisement} isOwner={isOwner} />
      <View style={[styles.card, { width: width - 30 }]}>
        <TopDetailsBoxComponent advertisement={advertisement} isOwner={isOwner} />
        <BottomDetailsBoxComponent advertisement={advertisement} isOwner={isOwner} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    marginTop: -43,
    marginBottom: 10,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: colors.white,
    ...shadow('0 2px 10px #2e34401f'),
  },
});
