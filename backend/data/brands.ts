export type Brand = 'ZV' | 'RV' | 'YL';

interface BrandProfile {
  name: string;
  colour: string;
  supportNumber: string;
  /** What the brand sells, each with the colour of its packaging. */
  categories: Readonly<Record<string, string>>;
}

/** "intimate-care" reads "Intimate care". */
export const categoryName = (category: string): string =>
  category === 'pcos' ? 'PCOS' : category.charAt(0).toUpperCase() + category.slice(1).replaceAll('-', ' ');

export const BRANDS: Readonly<Record<Brand, BrandProfile>> = {
  ZV: {
    name: 'Zorvan',
    colour: '#22548A',
    supportNumber: '9000000010',
    categories: {
      hair: '#4A90DA',
      hygiene: '#56A6B8',
      nutrition: '#5BB47F',
      weight: '#80A857',
      beard: '#967A75',
      skin: '#EC9556',
      performance: '#D47798',
      sleep: '#8275D0',
    },
  },
  RV: {
    name: 'Ravelle',
    colour: '#005995',
    supportNumber: '9000000020',
    categories: { hair: '#66509A', skin: '#1964AB', nutrition: '#00806E', pcos: '#CB5C5F' },
  },
  YL: {
    name: 'Yulani',
    colour: '#2F815C',
    supportNumber: '9000000010',
    categories: {
      nutrition: '#2F815C',
      'intimate-care': '#FF94AE',
      'oral-care': '#FA6863',
      'personal-care': '#89B0EA',
      hygiene: '#588ECE',
    },
  },
};
