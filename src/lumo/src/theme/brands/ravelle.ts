import { categoryColors, scale } from '../category';
import { createThemes } from '../createThemes';
import type { IPalette } from '../types';
import { STANDARD_SIZES } from '../typography';

export const BRAND_FONT_FAMILY = {
  light: 'HankenGrotesk-Light',
  regular: 'HankenGrotesk-Regular',
  semiBold: 'HankenGrotesk-SemiBold',
  bold: 'HankenGrotesk-Bold',
};

export const getDLSCategoryColor = categoryColors({
  light: {
    hair: scale('#66509A', '#8573AE', '#C2B9D7', '#E0DCEB', '#F0EDF5'),
    skin: scale('#1964AB', '#4783BC', '#A3C1DD', '#D1E0EE', '#F4F7FB'),
    nutrition: scale('#00806E', '#33998B', '#99CCC5', '#CCE5E2', '#F2F9F8'),
    pcos: scale('#CB5C5F', '#D57D7F', '#EABEBF', '#F5DEDF', '#FDF7F7'),
  },
  dark: {
    hair: scale('#AEA1CE', '#8C79B9', '#66509A', '#47386B', '#2C2343'),
    skin: scale('#94B9DB', '#669ACC', '#3B77B0', '#29537A', '#19344D'),
    nutrition: scale('#94DBD1', '#66CCBE', '#3BB09F', '#297A6F', '#194D45'),
    pcos: scale('#DB9496', '#CC6669', '#B03B3E', '#7A292B', '#4D191B'),
  },
});

export const LIGHT_DLS_COLOR: IPalette = {
  PRIMARY: scale('#005995', '#4292c7', '#a1cbe6', '#badcf0', '#e6f5ff'),
  SECONDARY: scale('#F2F2E8', '#F5F5ED', '#F7F7F1', '#FAFAF6', '#FCFCFA'),
  CATEGORY: getDLSCategoryColor('light'),
  SUCCESS: scale('#198775', '#5FB2A5', '#87C5BB', '#AFD9D2', '#E7F3F1'),
  WARNING: scale('#FF9800', '#FFAD33', '#FFC166', '#FFD699', '#FFEACC'),
  ERROR: scale('#DF555B', '#E5777C', '#EC999D', '#F2BBBD', '#F9E3E4'),
  PILLS: {
    BACKGROUND_SELECTED: '#005995',
    BACKGROUND_UNSELECTED: '#EBF1F9',
    BACKGROUND_DISABLED: '#E3E3E3',
    TEXT_ICON_SELECTED: '#FFFFFF',
    TEXT_ICON_UNSELECTED: '#005995',
    TEXT_ICON_DISABLED: '#9E9E9E',
  },
  BACKGROUND: scale('#FFFFFF', '#FFFFFF', '#FFFFFF', '#FFFFFF', '#F5F5F5'),
  TEXT: {
    BRAND_TEXT: '#005995',
    PRIMARY_TEXT: '#212121',
    SECONDARY_TEXT: '#666666',
    DISABLED_TEXT: '#9E9E9E',
    YELLOW_TEXT: '#FFEC6B',
  },
  NEUTRALS: { BLACK: '#000000', WHITE: '#FFFFFF', TEXT_FIELD_STROKE: '#C4C4C4' },
  DIVIDERS: { DARK: '#2E2E2E', LIGHT: '#E3E3E3' },
  RATING_STAR: { LIGHT: '#F6CA4C', DARK: '#F6CA4C' },
  TAG: {
    HIGHLIGHTED_TAG_BACKGROUND: '#FFEC6B',
    HIGHLIGHTED_TAG_TEXT: '#121212',
    DISCOUNT_TAG_BACKGROUND: '#FFEC6B',
    DISCOUNT_TAG_TEXT: '#379F8E',
    DEFAULT_TAG_BACKGROUND: '#FCDDB0',
    DEFAULT_TAG_TEXT: '#005995',
  },
};

// No screen selects the dark theme yet.
export const DARK_DLS_COLOR: IPalette = {
  PRIMARY: scale('#94BFDB', '#66A3CC', '#3B81B0', '#295A7A', '#19384D'),
  SECONDARY: scale('#33332E', '#2E2E2A', '#292926', '#242422', '#1F1F1E'),
  CATEGORY: getDLSCategoryColor('dark'),
  SUCCESS: scale('#5CBCAD', '#44A796', '#378679', '#29655C', '#1C453E'),
  WARNING: scale('#BC965C', '#A77F44', '#866637', '#654D29', '#45341C'),
  ERROR: scale('#BC5C60', '#A74448', '#86373A', '#65292C', '#451C1E'),
  PILLS: {
    BACKGROUND_SELECTED: '#94BFDB',
    BACKGROUND_UNSELECTED: '#19384D',
    BACKGROUND_DISABLED: '#3A3A3A',
    TEXT_ICON_SELECTED: '#1A1A1A',
    TEXT_ICON_UNSELECTED: '#94BFDB',
    TEXT_ICON_DISABLED: '#7A7A7A',
  },
  BACKGROUND: scale('#1E1E1E', '#1E1E1E', '#1E1E1E', '#1E1E1E', '#2A2A2A'),
  TEXT: {
    BRAND_TEXT: '#94BFDB',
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
    DEFAULT_TAG_BACKGROUND: '#19384D',
    DEFAULT_TAG_TEXT: '#94BFDB',
  },
};

export const { LIGHT_THEME, DARK_THEME } = createThemes({
  typography: {
    BRAND_FONT_FAMILY,
    BRAND_LINE_HEIGHT_MULTIPLIER: 1.2,
    BRAND_TEXT_INPUT_LINE_HEIGHT_MULTIPLIER: 1.25,
  },
  sizes: STANDARD_SIZES,
  light: LIGHT_DLS_COLOR,
  dark: DARK_DLS_COLOR,
});
