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
const shop = ['shop', 'street', 'shop', 'plan', 'street'];
const industry = ['shed', 'yard', 'shed', 'plan', 'yard'];
const land = ['land', 'plot', 'land', 'plot'];

export const estateKinds: EstateKind[] = [
  {
    id: 1,
    share: 640,
    features: 'home',
    area: [48, 210],
    price: 1,
    applications: [1, 2, 3, 11],
    pictures: home,
    name: 'آپارتمان',
  },
  {
    id: 2,
    share: 42,
    features: 'home',
    area: [160, 700],
    price: 1.1,
    applications: [1, 5, 2],
    pictures: house,
    name: 'خانه ویلایی',
  },
  {
    id: 3,
    share: 18,
    features: 'home',
    area: [120, 420],
    price: 0.7,
    applications: [5, 1],
    pictures: house,
    name: 'باغ ویلا',
  },
  {
    id: 4,
    share: 55,
    features: 'shop',
    area: [14, 140],
    price: 2.1,
    applications: [4, 8],
    pictures: shop,
    name: 'مغازه',
  },
  {
    id: 5,
    share: 20,
    features: 'home',
    area: [220, 620],
    price: 1.45,
    applications: [1, 2],
    pictures: ['living', 'balcony', 'kitchen', 'pool', 'bedroom', 'bathroom', 'lobby', 'plan', 'bedroom'],
    name: 'پنت هاوس',
  },
  {
    id: 6,
    share: 30,
    features: 'land',
    area: [150, 2500],
    price: 1.2,
    applications: [1, 4, 7],
    pictures: land,
    name: 'زمین',
  },
  {
    id: 7,
    share: 38,
    features: 'land',
    area: [110, 600],
    price: 1.5,
    applications: [1, 4],
    pictures: ['old', 'street', 'plot', 'old'],
    name: 'ملک کلنگی',
  },
  {
    id: 8,
    share: 14,
    features: 'land',
    area: [500, 5000],
    price: 0.16,
    applications: [7, 5],
    pictures: ['garden', 'land', 'garden', 'plot'],
    name: 'باغچه',
  },
  {
    id: 9,
    share: 12,
    features: 'home',
    area: [350, 1900],
    price: 0.95,
    applications: [1, 4, 2],
    pictures: ['facade', 'street', 'lobby', 'living', 'kitchen', 'plan'],
    name: 'مستغلات',
  },
  {
    id: 10,
    share: 9,
    features: 'industry',
    area: [900, 8000],
    price: 0.22,
    applications: [6, 8],
    pictures: industry,
    name: 'کارخانه',
  },
  {
    id: 11,
    share: 26,
    features: 'home',
    area: [28, 62],
    price: 1.05,
    applications: [1, 5],
    pictures: ['bedroom', 'kitchen', 'bathroom', 'plan'],
    name: 'سوئیت',
  },
  {
    id: 12,
    share: 6,
    features: 'industry',
    area: [800, 6000],
    price: 0.09,
    applications: [10],
    pictures: ['yard', 'land', 'shed'],
    name: 'دامداری',
  },
  {
    id: 13,
    share: 14,
    features: 'industry',
    area: [80, 1500],
    price: 0.38,
    applications: [8],
    pictures: industry,
    name: 'انبار',
  },
  {
    id: 14,
    share: 11,
    features: 'industry',
    area: [400, 5000],
    price: 0.24,
    applications: [6, 8, 4],
    pictures: industry,
    name: 'سوله',
  },
  {
    id: 15,
    share: 22,
    features: 'home',
    area: [36, 80],
    price: 1.1,
    applications: [1, 2],
    pictures: ['living', 'kitchen', 'bathroom', 'plan'],
    name: 'استودیو',
  },
  {
    id: 16,
    share: 9,
    features: 'shop',
    area: [180, 1200],
    price: 0.8,
    applications: [4, 9, 12],
    pictures: ['hall', 'street', 'hall', 'plan'],
    name: 'سالن',
  },
];
