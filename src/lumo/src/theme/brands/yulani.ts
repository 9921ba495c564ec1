import { categoryColors, scale } from '../category';
import { createThemes } from '../createThemes';
import type { IPalette } from '../types';
import { RESTRAINED_SIZES } from '../typography';

export const BRAND_FONT_FAMILY = {
  light: 'Poppins-Light',
  regular: 'Poppins-Regular',
  semiBold: 'Poppins-SemiBold',
  bold: 'Poppins-Bold',
};

export const getDLSCategoryColor = categoryColors({
  light: {
    nutrition: scale('#2F815C', '#599A7D', '#82B39D', '#ACCDBE', '#D5E6DE'),
    'intimate-care': scale('#FF94AE', '#FFA9BE', '#FFBFCE', '#FFD4DF', '#FFEAEF'),
    'oral-care': scale('#FA6863', '#FB8682', '#FCA4A1', '#FDC3C1', '#FEE1E0'),
    'personal-care': scale('#89B0EA', '#A1C0EE', '#B8D0F2', '#D0DFF7', '#E7EFFB'),
    hygiene: scale('#588ECE', '#79A5D8', '#9BBBE2', '#BCD2EB', '#DEE8F5'),
  },
  dark: {
    nutrition: scale('#96D9BB', '#69C99E', '#3FAC7B', '#2C7855', '#1B4B35'),
    'intimate-care': scale('#DB94A5', '#CC667F', '#B03B57', '#7A293D', '#4D1926'),
    'oral-care': scale('#DB9694', '#CC6966', '#B03F3B', '#7A2C29', '#4D1B19'),
    'personal-care': scale('#94B1DB', '#668FCC', '#3B6AB0', '#294A7A', '#192E4D'),
    hygiene: scale('#94B5DB', '#6695CC', '#3B70B0', '#294E7A', '#19314D'),
  },
});

export const LIGHT_DLS_COLOR: IPalette = {
  PRIMARY: scale('#2F815C', '#599A7D', '#82B39D', '#ACCDBE', '#EDFCF5'),
  SECONDARY: scale('#F2F2E8', '#F5F5ED', '#F7F7F1', '#FAFAF6', '#FCFCFA'),
  CATEGORY: getDLSCategoryColor('light'),
  SUCCESS: scale('#198775', '#5FB2A5', '#87C5BB', '#AFD9D2', '#E7F3F1'),
  WARNING: scale('#FF9800', '#FFAD33', '#FFC166', '#FFD699', '#FFF6E9'),
  ERROR: scale('#DF555B', '#E5777C', '#EC999D', '#F2BBBD', '#F9E3E4'),
  PILLS: {
    BACKGROUND_SELECTED: '#2F815C',
    BACKGROUND_UNSELECTED: '#EDFCF5',
    BACKGROUND_DISABLED: '#E3E3E3',
    TEXT_ICON_SELECTED: '#FFFFFF',
    TEXT_ICON_UNSELECTED: '#2F815C',
    TEXT_ICON_DISABLED: '#9E9E9E',
  },
  BACKGROUND: scale('#FFFFFF', '#FFFFFF', '#FFFFFF', '#FFFFFF', '#F5F5F5'),
  TEXT: {
    BRAND_TEXT: '#2F815C',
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
    DISCOUNT_TAG_BACKGROUND: '#D7ECE8',
    DISCOUNT_TAG_TEXT: '#379F8E',
    DEFAULT_TAG_BACKGROUND: '#FEEFD9',
    DEFAULT_TAG_TEXT: '#2F815C',
  },
};

// No screen selects the dark theme yet.
export const DARK_DLS_COLOR: IPalette = {
  PRIMARY: scale('#96D9BB', '#69C99E', '#3FAC7B', '#2C7855', '#1B4B35'),
  SECONDARY: scale('#33332E', '#2E2E2A', '#292926', '#242422', '#1F1F1E'),
  CATEGORY: getDLSCategoryColor('dark'),
  SUCCESS: scale('#5CBCAD', '#44A796', '#378679', '#29655C', '#1C453E'),
  WARNING: scale('#BC965C', '#A77F44', '#866637', '#654D29', '#45341C'),
  ERROR: scale('#BC5C60', '#A74448', '#86373A', '#65292C', '#451C1E'),
  PILLS: {
    BACKGROUND_SELECTED: '#96D9BB',
    BACKGROUND_UNSELECTED: '#1B4B35',
    BACKGROUND_DISABLED: '#3A3A3A',
    TEXT_ICON_SELECTED: '#1A1A1A',
    TEXT_ICON_UNSELECTED: '#96D9BB',
    TEXT_ICON_DISABLED: '#7A7A7A',
  },
  BACKGROUND: scale('#1E1E1E', '#1E1E1E', '#1E1E1E', '#1E1E1E', '#2A2A2A'),
  TEXT: {
    BRAND_TEXT: '#96D9BB',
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
    DEFAULT_TAG_BACKGROUND: '#1B4B35',
    DEFAULT_TAG_TEXT: '#96D9BB',
  },
};

export const { LIGHT_THEME, DARK_THEME } = createThemes({
  typography: {
    BRAND_FONT_FAMILY,
    BRAND_LINE_HEIGHT_MULTIPLIER: 1.5,
    BRAND_TEXT_INPUT_LINE_HEIGHT_MULTIPLIER: 1.4,
  },
  sizes: RESTRAINED_SIZES,
  light: LIGHT_DLS_COLOR,
  dark: DARK_DLS_COLOR,
});
