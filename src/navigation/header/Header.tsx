import { noop } from 'es-toolkit';
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { navigate } from '@/core/navigation/navigationRef';
import { SCREEN_NAMES } from '@/core/navigation/screenNames';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { BackIcon } from '@/lumo/src/components/common/VideoPlayer/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateStyles } from './Header.styles';
import { HeaderIconButton } from './HeaderIconButton';
import { BackIconNew, type IHeaderIcon, type IHeaderIconConfig, isHeaderIcon } from './icons';
import { Logo } from './Logo';
import { readPage } from './readPage';
import { NewSearchBar } from './SearchBar';

export interface IHeaderProps {
  title?: string;
  /** The route's parameters. Its `pageTitle` takes the place of `title`. */
  params?: object;

  // On the left: the logo, else a back button with the title, else the title alone.
  haveLogo?: boolean;
  /** Whose logo. */
  brand?: string;
  logoNativeId?: string;
  onLogoClick?: () => void;
  onLongPressLogo?: () => void;
  haveBackIcon?: boolean;
  /** The arrow without a frame. */
  newBackIcon?: boolean;
  onBackPress?: () => void;

  // On the right
  /** Icon keys in the order shown; an unknown one is left out. */
  rightIcons?: readonly string[];
  iconConfig?: Readonly<Record<string, IHeaderIconConfig>>;
  /** `data` comes with "WHATSAPP" (the product's name) and "DIGITAL_WALLET" (the icon's configuration). */
  onIconPress?: (icon: IHeaderIcon, title: string, data?: IHeaderIconConfig) => void;
  cartItemCount?: number;
  digitalWalletPoints?: string;
  rightText?: string;
  /** Without it the text is no button. */
  onRightTextPress?: () => void;

  /** Lies over a picture: nothing of the bar but its content is drawn. */
  overlayHeader?: boolean;
  overlayStyle?: StyleProp<ViewStyle>;
  /** Address of a picture behind the whole bar. */
  backgroundImage?: string;
  isSearchVisible?: boolean;
  searchBarData?: Readonly<Record<string, unknown>>;
}

function TopBar({
  title = '',
  params,
  haveLogo = false,
  brand = 'ZV',
  logoNativeId = '',
  onLogoClick = noop,
  onLongPressLogo = noop,
  haveBackIcon = false,
  newBackIcon = false,
  onBackPress = noop,
  rightIcons = [],
  iconConfig = {},
  onIconPress = noop,
  cartItemCount = 0,
  digitalWalletPoints = '',
  rightText = '',
  onRightTextPress,
  overlayHeader = false,
  overlayStyle,
  backgroundImage,
  isSearchVisible = false,
  searchBarData,
}: IHeaderProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { pageTitle, productName } = readPage(params);
  const shownTitle = pageTitle || title;
  if (!haveLogo && !haveBackIcon && !shownTitle && rightIcons.length === 0) return null;

  const pressIcon = (icon: IHeaderIcon) => {
    if (icon === 'WHATSAPP') onIconPress(icon, shownTitle, { productName });
    else if (icon === 'DIGITAL_WALLET') onIconPress(icon, shownTitle, { ...iconConfig[icon] });
    else onIconPress(icon, shownTitle);
  };

  return (
    <View style={[styles.bar, !overlayHeader && styles.raisedBar]}>
      {!!backgroundImage && (
        <OptimizedImage source={{ uri: backgroundImage }} viewWidth="FULL" style={styles.background} />
      )}
      <View style={[styles.row, overlayHeader && overlayStyle, styles.rowHeight]}>
        {haveLogo ? (
          <View style={styles.logo}>
            <Logo brand={brand} nativeId={logoNativeId} onLogoClick={onLogoClick} onLongPressLogo={onLongPressLogo} />
          </View>
        ) : (
          <>
            {haveBackIcon && (
              <CustomPressable accessibilityLabel="Back" style={styles.button} onPress={() => onBackPress()}>
                {newBackIcon ? <BackIconNew /> : <BackIcon />}
              </CustomPressable>
            )}
            {(haveBackIcon || !!shownTitle) && (
              <Typography
                role={shownTitle ? 'heading' : undefined}
                variant={haveBackIcon ? 'subheading-bold' : 'heading-sm-bold'}
                numberOfLines={1}
                style={[styles.title, !haveBackIcon && styles.loneTitle]}
              >
                {shownTitle}
              </Typography>
            )}
          </>
        )}
        <View style={styles.right}>
          {rightIcons.filter(isHeaderIcon).map((icon) => (
            <HeaderIconButton
              key={icon}
              icon={icon}
              count={cartItemCount}
              config={iconConfig[icon]}
              digitalWalletPoints={digitalWalletPoints}
              onPress={() => pressIcon(icon)}
            />
          ))}
          {!!rightText && (
            <CustomPressable
              style={styles.button}
              disabled={!onRightTextPress}
              onPress={onRightTextPress && (() => onRightTextPress())}
            >
              <Typography variant="tag-regular" style={styles.rightText}>
                {rightText}
              </Typography>
            </CustomPressable>
          )}
        </View>
      </View>
      {isSearchVisible && (
        <NewSearchBar
          searchBarData={searchBarData}
          handleIconClicked={() => navigate(SCREEN_NAMES.SEARCH, { from: shownTitle, source: 'searchBar' })}
        />
      )}
    </View>
  );
}

/** The app's one top bar. It keeps no distance from the phone's status bar: the root of the screens does. */
export const Header = memo(TopBar);
