import { categoryColors, scale } from '../category';
import { createThemes } from '../createThemes';
import type { IPalette } from '../types';
import { STANDARD_SIZES } from '../typography';

export const BRAND_FONT_FAMILY = {
  light: 'Figtree-Light',
  regular: 'Figtree-Regular',
  semiBold: 'Figtree-SemiBold',
  bold: 'Figtree-Bold',
};

export const getDLSCategoryColor = categoryColors({
  light: {
    hair: scale('#4A90DA', '#6EA6E1', '#92BCE9', '#B7D3F0', '#EDF4FB'),
    hygiene: scale('#56A6B8', '#78B8C6', '#9ACAD4', '#BBDBE3', '#DDEDF1'),
    nutrition: scale('#5BB47F', '#7CC399', '#9DD2B2', '#BDE1CC', '#DEF0E5'),
    weight: scale('#80A857', '#99B979', '#B3CB9A', '#CCDCBC', '#E6EEDD'),
    beard: scale('#967A75', '#AB9591', '#C0AFAC', '#D5CAC8', '#EAE4E3'),
    skin: scale('#EC9556', '#F0AA78', '#F4BF9A', '#F7D5BB', '#FBEADD'),
    performance: scale('#D47798', '#DD92AD', '#E5ADC1', '#EEC9D6', '#F6E4EA'),
    sleep: scale('#8275D0', '#9B91D9', '#B4ACE3', '#CDC8EC', '#E6E3F6'),
  },
  dark: {
    hair: scale('#94B7DB', '#6698CC', '#3B74B0', '#29507A', '#19324D'),
    hygiene: scale('#9ACAD5', '#6FB3C3', '#4594A5', '#306773', '#1E4048'),
    nutrition: scale('#9DD2B3', '#73BF92', '#4AA16D', '#33704C', '#20462F'),
    weight: scale('#B8CEA1', '#99B979', '#769B50', '#526C38', '#334323'),
    beard: scale('#C1B1AE', '#A78F8B', '#856A65', '#5D4A47', '#3A2E2C'),
    skin: scale('#DBB294', '#CC9166', '#B06C3B', '#7A4B29', '#4D2F19'),
    performance: scale('#DB94AD', '#CC668A', '#B03B64', '#7A2946', '#4D192C'),
    sleep: scale('#9F94DB', '#7567CB', '#4C3CAF', '#35297A', '#211A4C'),
  },
});

export const LIGHT_DLS_COLOR: IPalette = {
  PRIMARY: scale('#22548A', '#4E76A1', '#7A98B9', '#A7BBD0', '#EBF1F9'),
  SECONDARY: scale('#F2F2E8', '#F5F5ED', '#F7F7F1', '#FAFAF6', '#FCFCFA'),
  CATEGORY: getDLSCategoryColor('light'),
  SUCCESS: scale('#198775', '#5FB2A5', '#87C5BB', '#AFD9D2', '#E7F3F1'),
  WARNING: scale('#EB8D03', '#FFAD33', '#FFC166', '#FFD699', '#FFF6E9'),
  ERROR: scale('#DF555B', '#E5777C', '#EC999D', '#F2BBBD', '#FFF1F2'),
  PILLS: {
    BACKGROUND_SELECTED: '#22548A',
    BACKGROUND_UNSELECTED: '#EBF1F9',
    BACKGROUND_DISABLED: '#E3E3E3',
    TEXT_ICON_SELECTED: '#FFFFFF',
    TEXT_ICON_UNSELECTED: '#22548A',
    TEXT_ICON_DISABLED: '#9E9E9E',
  },
  BACKGROUND: scale('#FFFFFF', '#FFFFFF', '#FFFFFF', '#FFFFFF', '#F5F5F5'),
  TEXT: {
    BRAND_TEXT: '#22548A',
    PRIMARY_TEXT: '#212121',
    SECONDARY_TEXT: '#666666',
    DISABLED_TEXT: '#9E9E9E',
    YELLOW_TEXT: '#FFEC6B',
  },
  NEUTRALS: { BLACK: '#121212', WHITE: '#FFFFFF', TEXT_FIELD_STROKE: '#C4C4C4' },
  DIVIDERS: { DARK: '#2E2E2E', LIGHT: '#E3E3E3' },
  RATING_STAR: { LIGHT: '#F6CA4C', DARK: '#F6CA4C' },
  TAG: {
    HIGHLIGHTED_TAG_BACKGROUND: '#FFEC6B',
    HIGHLIGHTED_TAG_TEXT: '#121212',
    DISCOUNT_TAG_BACKGROUND: '#E0EFEC',
    DISCOUNT_TAG_TEXT: '#379F8E',
    DEFAULT_TAG_BACKGROUND: '#F2F2E8',
    DEFAULT_TAG_TEXT: '#22548A',
  },
};

// No screen selects the dark theme yet.
export const DARK_DLS_COLOR: IPalette = {
  PRIMARY: scale('#94B6DB', '#6697CC', '#3B73B0', '#29507A', '#19324D'),
  SECONDARY: scale('#33332E', '#2E2E2A', '#292926', '#242422', '#1F1F1E'),
  CATEGORY: getDLSCategoryColor('dark'),
  SUCCESS: scale('#5CBCAD', '#44A796', '#378679', '#29655C', '#1C453E'),
  WARNING: scale('#BC955C', '#A77F44', '#866637', '#654D29', '#45341C'),
  ERROR: scale('#BC5C60', '#A74448', '#86373A', '#65292C', '#451C1E'),
  PILLS: {
    BACKGROUND_SELECTED: '#94B6DB',
    BACKGROUND_UNSELECTED: '#19324D',
    BACKGROUND_DISABLED: '#3A3A3A',
    TEXT_ICON_SELECTED: '#1A1A1A',
    TEXT_ICON_UNSELECTED: '#94B6DB',
    TEXT_ICON_DISABLED: '#7A7A7A',
  },
  BACKGROUND: scale('#1E1E1E', '#1E1E1E', '#1E1E1E', '#1E1E1E', '#2A2A2A'),
  TEXT: {
    BRAND_TEXT: '#94B6DB',
    PRIMARY_TEXT: '#EDEDED',
    SECONDARY_TEXT: '#B8B8B8',
    DISABLED_TEXT: '#7A7A7A',
    YELLOW_TEXT: '#FFEC6B',
  },
  NEUTRALS: { BLACK: '#1A1A1A', WHITE: '#FFFFFF', TEXT_FIELD_STROKE: '#5C5C5C' },
  DIVIDERS: { DARK: '#E3E3E3', LIGHT: '#3A3A3A' },
  RATING_STAR: { LIGHT: '#F6CA4C', DARK: '#F6CA4C' },
  TAG: {
    HIGHLIGHTED_TAG_BACKGROUND: '#FFEC6B',
    HIGHLIGHTED_TAG_TEXT: '#121212',
    DISCOUNT_TAG_BACKGROUND: '#1C453E',
    DISCOUNT_TAG_TEXT: '#5CBCAD',
    DEFAULT_TAG_BACKGROUND: '#19324D',
    DEFAULT_TAG_TEXT: '#94B6DB',
  },
};

export const { LIGHT_THEME, DARK_THEME } = createThemes({
  typography: {
    BRAND_FONT_FAMILY,
    BRAND_LINE_HEIGHT_MULTIPLIER: 1.2,
    BRAND_TEXT_INPUT_LINE_HEIGHT_MULTIPLIER: 1.2,
  },
  sizes: STANDARD_SIZES,
  light: LIGHT_DLS_COLOR,
  dark: DARK_DLS_COLOR,
});
