/** What is typical for each type of estate, by the ids of the reference table. */
export interface EstateKind {
  id: number;
  share: number; // how common it is among sale and rent advertisements
  features: 'home' | 'shop' | 'industry' | 'land';
  area: [least: number, most: number]; // m2
  price: number; // a square metre, beside that of a new flat in the same street
  applications: [first: number, ...others: number[]];
  pictures: string[]; // the main picture is one of the first two
  name: string; // as brokers write it
}

const home = ['living', 'facade', 'kitchen', 'bedroom', 'bathroom', 'living', 'balcony', 'bedroom', 'plan', 'lobby'];
const house = ['villa', 'garden', 'living', 'kitchen', 'bedroom', 'bathroom', 'pool', 'living', 'plan', 'bedroom'];
const penthouse = ['living', 'balcony', 'kitchen', 'pool', 'bedroom', 'bathroom', 'lobby', 'plan', 'bedroom'];
const shop = ['shop', 'street', 'shop', 'plan', 'street'];
const industry = ['shed', 'yard', 'shed', 'plan', 'yard'];
const land = ['land', 'plot', 'land', 'plot'];

type Row = [
  id: number,
  share: number,
  features: EstateKind['features'],
  area: EstateKind['area'],
  price: number,
  applications: EstateKind['applications'],
  pictures: string[],
  name: string,
];

const rows: Row[] = [
  [1, 640, 'home', [48, 210], 1, [1, 2, 3, 11], home, 'آپارتمان'],
  [2, 42, 'home', [160, 700], 1.1, [1, 5, 2], house, 'خانه ویلایی'],
  [3, 18, 'home', [120, 420], 0.7, [5, 1], house, 'باغ ویلا'],
  [4, 55, 'shop', [14, 140], 2.1, [4, 8], shop, 'مغازه'],
  [5, 20, 'home', [220, 620], 1.45, [1, 2], penthouse, 'پنت هاوس'],
  [6, 30, 'land', [150, 2500], 1.2, [1, 4, 7], land, 'زمین'],
  [7, 38, 'land', [110, 600], 1.5, [1, 4], ['old', 'street', 'plot', 'old'], 'ملک کلنگی'],
  [8, 14, 'land', [500, 5000], 0.16, [7, 5], ['garden', 'land', 'garden', 'plot'], 'باغچه'],
  [9, 12, 'home', [350, 1900], 0.95, [1, 4, 2], ['facade', 'street', 'lobby', 'living', 'kitchen', 'plan'], 'مستغلات'],
  [10, 9, 'industry', [900, 8000], 0.22, [6, 8], industry, 'کارخانه'],
  [11, 26, 'home', [28, 62], 1.05, [1, 5], ['bedroom', 'kitchen', 'bathroom', 'plan'], 'سوئیت'],
  [12, 6, 'industry', [800, 6000], 0.09, [10], ['yard', 'land', 'shed'], 'دامداری'],
  [13, 14, 'industry', [80, 1500], 0.38, [8], industry, 'انبار'],
  [14, 11, 'industry', [400, 5000], 0.24, [6, 8, 4], industry, 'سوله'],
  [15, 22, 'home', [36, 80], 1.1, [1, 2], ['living', 'kitchen', 'bathroom', 'plan'], 'استودیو'],
  [16, 9, 'shop', [180, 1200], 0.8, [4, 9, 12], ['hall', 'street', 'hall', 'plan'], 'سالن'],
];

export const estateKinds = rows.map(
  ([id, share, features, area, price, applications, pictures, name]): EstateKind => ({
    id,
    share,
    features,
    area,
    price,
    applications,
    pictures,
    name,
  }),
);
