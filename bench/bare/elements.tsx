/*
 * Renders the same hundred rows twice, once with the kit's text, icon and round picture and once
 * with the framework's plain elements, and times both in the browser. The two pages share their
 * strings, glyph and image, so the gap between their times is what the kit adds. Every measurement
 * builds its own root in a new element and removes both afterwards, so no page grows from round to
 * round.
 */
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { Image, Text as PlainText, StyleSheet, View } from 'react-native';
import { IconGlyphMap } from '../../src/kit/pictures/glyphs';
import { Icon } from '../../src/kit/pictures/icons';
import { images } from '../../src/kit/pictures/images';
import { RoundPicture } from '../../src/kit/pictures/RoundPicture';
import { Text } from '../../src/kit/text/SizedText';

/**
 * Odd, so that the middle of the sorted times is a single one: place 10 of 0 to 20.
 */
const ROUNDS = 21;
const homes = Array.from({ length: 100 }, (_, size) => `آپارتمان ${size} متری`);
const heart = String.fromCodePoint(IconGlyphMap.heart);
const picture = images.agent.agent_profile;

/** A text, an icon and a picture, a hundred times. */
const OfTheKit = () =>
  homes.map((home) => (
    <View key={home} style={styles.row}>
      <Text.Small>{home}</Text.Small>
      <Icon.Normal name="heart" />
      <RoundPicture path={null} placeholder={picture} size={24} />
    </View>
  ));

/** The same look, made only of the framework's elements. */
const OfTheFramework = () =>
  homes.map((home) => (
    <View key={home} style={styles.row}>
      <PlainText style={styles.text}>{home}</PlainText>
      <PlainText aria-hidden style={styles.icon}>
        {heart}
      </PlainText>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
    </View>
  ));

/**
 * `flushSync` makes React render and commit before it returns. A plain `root.render` would merely
 * schedule the work, and the clock would stop too early.
 */
function drawingTime(Page: typeof OfTheKit): number {
  const host = document.body.appendChild(document.createElement('div'));
  const root = createRoot(host);
  const start = performance.now();
  flushSync(() => root.render(<Page />));
  // Asking for a size forces the browser to compute styles and layout now, so that their cost
  // falls within the measured time.
  host.getBoundingClientRect();
  const time = performance.now() - start;
  root.unmount();
  host.remove();
  return time;
}

/** The milliseconds that each page takes to render, measured alternately: the kit's, and the framework's. */
export const drawingTimes = () =>
  Array.from({ length: ROUNDS }, () => [drawingTime(OfTheKit), drawingTime(OfTheFramework)]);

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse' },
  text: { fontFamily: 'IRANSansMobileFaNum', fontSize: 12, margin: 2.5, textAlign: 'center', color: '#6E7688' },
  icon: { fontFamily: 'varno_v1', fontSize: 14, margin: 2.5, color: '#6E7688' },
  picture: { width: 24, height: 24, borderRadius: 12, overflow: 'hidden' },
});
