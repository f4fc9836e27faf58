/*
 * Turns chains of place names into winding lines, one for each leg between two stops, for long
 * roads and for railways. Names are looked up in a single map that joins county centres, towns and
 * the gates of the capital. All of it runs once while the module loads, so a stop without a known
 * place ends the import with an error. The courses still run through cities here; layers.ts cuts
 * them afterwards.
 */
import { RegionCatalogue } from '../../src/reference/places/regions';
import { windingLine } from '../places/cells';
import type { Position } from '../places/geometry';
import { towns } from '../places/towns';

/** Where the ways out of the capital begin, so that long roads and railways do not run through its middle. */
const gates: Record<string, Position> = {
  غرب: [50.82, 35.815],
  جنوب: [51.32, 35.42],
  شرق: [51.66, 35.742],
  خاوران: [51.54, 35.61],
  سعیدی: [51.24, 35.555],
  ایستگاه: [51.398, 35.6585],
};

/**
 * A space separates two stops, so a name of several words has to be written without spaces inside
 * it.
 */
const freeways = [
  'غرب هشتگرد آبیک قزوین تاکستان ابهر زنجان میانه تبریز',
  'قزوین رودبار رشت',
  'جنوب قم کاشان نطنز اصفهان',
  'قم دلیجان اراک بروجرد خرم‌آباد دزفول اهواز',
  'سعیدی ساوه همدان',
  'اصفهان شهرضا آباده شیراز',
  'بندرعباس حاجی‌آباد سیرجان',
];

const mainRoads = [
  'شرق دماوند فیروزکوه ساری',
  'غرب چالوس',
  'خاوران ورامین گرمسار سمنان دامغان شاهرود سبزوار نیشابور مشهد',
  'تبریز مرند خوی ماکو',
  'تبریز ارومیه مهاباد بوکان سقز سنندج کرمانشاه',
  'همدان ملایر بروجرد',
  'همدان کرمانشاه',
  'کرمانشاه اسلام‌آباد‌غرب ایلام مهران',
  'اسلام‌آباد‌غرب قصر‌شیرین',
  'آستارا تالش رشت رودسر رامسر چالوس نور آمل بابل ساری بهشهر گرگان آزادشهر بجنورد شیروان قوچان مشهد',
  'آستارا اردبیل سراب تبریز',
  'اردبیل مشگین‌شهر اهر تبریز',
  'اصفهان نایین یزد کرمان بم نصرت‌آباد زاهدان',
  'یزد مهریز رفسنجان کرمان',
  'اصفهان شهرکرد ایذه اهواز',
  'شیراز کازرون برازجان بوشهر',
  'شیراز فسا داراب حاجی‌آباد',
  'شیراز جهرم لار بندرلنگه بندرعباس میناب جاسک',
  'شیراز یاسوج گچساران بهبهان ماهشهر آبادان',
  'اهواز رامهرمز بهبهان',
  'اهواز آبادان',
  'بوشهر خورموج کنگان عسلویه پارسیان بندرلنگه',
  'کرمان سیرجان نی‌ریز شیراز',
  'مشهد تربت‌جام تایباد',
  'مشهد سرخس',
  'مشهد کاشمر فردوس بیرجند نهبندان زابل',
  'بیرجند طبس یزد',
  'زاهدان خاش ایرانشهر نیک‌شهر چابهار',
  'خاش سراوان',
  'بم جیرفت کهنوج میناب',
  'زاهدان زابل',
];

const railways = [
  'ایستگاه کرج قزوین زنجان میانه مراغه تبریز',
  'ایستگاه ورامین گرمسار سمنان دامغان شاهرود نیشابور مشهد',
  'گرمسار ساری بهشهر گرگان',
  'ایستگاه قم اراک الیگودرز دزفول اهواز',
  'قم کاشان اردستان یزد رفسنجان کرمان بم زاهدان',
  'رفسنجان سیرجان بندرعباس',
  'کاشان اصفهان شیراز',
  'قزوین رشت',
];

/**
 * Removes white space and the zero-width non-joiner, so that a name finds its place however its
 * parts are joined.
 */
const plainName = (name: string) => name.replace(/[\s\u200c]/g, '');
/**
 * On equal names the later entry wins: a town replaces a county centre, and a gate replaces both.
 * Gate names do not pass through plainName, so they must be written without spaces or joiners.
 */
const places = new Map<string, Position>([
  ...RegionCatalogue.filter(({ type }) => type === 'COUNTY').map(({ name, center_point }): [string, Position] => {
    return [plainName(name), center_point.coordinates];
  }),
  ...towns.map(([name, , x, y]): [string, Position] => [plainName(name), [x, y]]),
  ...Object.entries(gates),
]);

/** Lines from town to town; those that two ways share are drawn once. */
function ways(chains: string[], bend: number): Position[][] {
  // Each call starts with no legs, so doubles are dropped within one list but not between two
  // lists.
  const legs = new Map<string, Position[]>();
  for (const chain of chains) {
    const stops = chain.split(' ').map(plainName);
    // Dropping the first stop makes stops[i] the one before `stop`: three names give two legs.
    stops.slice(1).forEach((stop, i) => {
      const [from, to] = [stops[i], stop].map((name) => {
        const place = places.get(name);
        if (!place) throw new Error(`No town is called ${name}`);
        return place;
      });
      // Sorting makes the key the same in both directions, so a leg back along a known one is not
      // drawn again.
      const key = [stops[i], stop].sort().join();
      if (!legs.has(key)) legs.set(key, windingLine(from, to, key, bend, 6));
    });
  }
  return [...legs.values()];
}

/**
 * The style picks its line layers by these `kind` values.
 */
export const highways = [
  ...ways(freeways, 0.2).map((course) => ({ kind: 'freeway', course })),
  ...ways(mainRoads, 0.26).map((course) => ({ kind: 'highway', course })),
];
export const railLines = ways(railways, 0.14);
