import { Circle, Path, Svg, type SvgProps } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

import type { IHeaderIconConfig } from './iconConfig';

/** What every icon of the top bar is given; each reads what it needs. */
export interface IHeaderIconProps {
  /** Products in the cart. */
  count?: number;
  config?: IHeaderIconConfig;
  digitalWalletPoints?: string;
  color?: string;
}

const NAVY = '#254078';

function Figure({ name, size = 24, ...rest }: SvgProps & { name?: string; size?: number }) {
  return (
    <Svg
      width={size}
      height={size}
      viewBox={`0 0 ${size} ${size}`}
      fill="none"
      testID={name}
      accessibilityLabel={name}
      {...rest}
    />
  );
}

export function Trolley({ color }: { color?: string }) {
  const { PRIMARY } = useTheme().DLS.COLOR;
  return (
    <Figure name="cartIcon" fill={color || PRIMARY[500]}>
      <Path d="M1.9 2.6H4.1A1.6 1.6 0 0 1 5.7 3.8L6.2 5.7H20.8A1.3 1.3 0 0 1 22 7.4L20.1 14A2.1 2.1 0 0 1 18.1 15.5H8.9A2.1 2.1 0 0 1 6.9 13.9L4.3 4.4H1.9A0.9 0.9 0 0 1 1.9 2.6Z" />
      <Circle cx={9.5} cy={19.3} r={1.9} />
      <Circle cx={17.5} cy={19.3} r={1.9} />
    </Figure>
  );
}

export function Home({ color }: IHeaderIconProps) {
  return (
    <Figure fill={color || NAVY}>
      <Path d="M10.9 2.9A1.7 1.7 0 0 1 13.1 2.9L21.4 9.9A1.1 1.1 0 0 1 20.7 11.8H19.8V19.2A1.8 1.8 0 0 1 18 21H14.6V15.8A1.2 1.2 0 0 0 13.4 14.6H10.6A1.2 1.2 0 0 0 9.4 15.8V21H6A1.8 1.8 0 0 1 4.2 19.2V11.8H3.3A1.1 1.1 0 0 1 2.6 9.9Z" />
    </Figure>
  );
}

export function IconConsult({ color }: IHeaderIconProps) {
  return (
    <Figure fill={color || NAVY}>
      <Path
        fillRule="evenodd"
        d="M12 21.2C8.6 18.8 2 14.4 2 8.6A5.4 5.4 0 0 1 12 5.7A5.4 5.4 0 0 1 22 8.6C22 14.4 15.4 18.8 12 21.2ZM11 8.2V10.6H8.6V12.6H11V15H13V12.6H15.4V10.6H13V8.2Z"
      />
    </Figure>
  );
}

export function Search() {
  const { PRIMARY } = useTheme().DLS.COLOR;
  return (
    <Figure name="searchIcon" stroke={PRIMARY[500]} strokeWidth={2.5} strokeLinecap="round">
      <Circle cx={12} cy={11} r={8} />
      <Path d="M17.8 16.8L21.4 20.4" />
    </Figure>
  );
}

export function Profile() {
  const { PRIMARY } = useTheme().DLS.COLOR;
  return (
    <Figure name="profileIcon" fill={PRIMARY[500]}>
      <Circle cx={12} cy={7.4} r={4.6} />
      <Path d="M12 13.8C17 13.8 20.6 16.3 20.6 20A1.4 1.4 0 0 1 19.2 21.4H4.8A1.4 1.4 0 0 1 3.4 20C3.4 16.3 7 13.8 12 13.8Z" />
    </Figure>
  );
}

export function WhatsApp() {
  return (
    <Figure name="whatsAppIcon" size={26}>
      <Path d="M13.4 1.2A11.7 11.7 0 1 1 7.6 23.1L1.4 24.7L3.1 18.6A11.7 11.7 0 0 1 13.4 1.2Z" fill="#25D366" />
      <Circle cx={13.4} cy={12.9} r={8.9} stroke="#FFFFFF" strokeWidth={1.5} />
      <Path
        d="M10.9 8.2L12 10.6L11 11.9C11.7 13.4 12.8 14.5 14.4 15.2L15.6 14.1L18 15.3C18 17.1 16.6 17.9 15.3 17.7C11.7 17 9.2 14.5 8.6 11C8.4 9.6 9.2 8.2 10.9 8.2Z"
        fill="#FFFFFF"
      />
    </Figure>
  );
}

/** It has no figure of its own: the back end brings a picture. */
export const DigitalWallet = () => null;

export interface ISearchIconProps extends SvgProps {
  size?: number;
}

/** The finer magnifier of search fields. */
export function SearchIcon({ size = 20, ...rest }: ISearchIconProps) {
  const { TEXT } = useTheme().DLS.COLOR;
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 20 20"
      fill="none"
      stroke={TEXT.SECONDARY_TEXT}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...rest}
    >
      <Circle cx={9} cy={9} r={6.25} />
      <Path d="M13.6 13.6L17.2 17.2" />
    </Svg>
  );
}

/** A back arrow without a frame. */
export function BackIconNew(props: SvgProps) {
  return (
    <Svg
      width={24}
      height={24}
      viewBox="0 0 24 24"
      fill="none"
      stroke="#101828"
      strokeWidth={1.2}
      strokeLinecap="round"
      strokeLinejoin="round"
      testID="backButton"
      {...props}
    >
      <Path d="M19.5 12H4.5M10.5 6L4.5 12L10.5 18" />
    </Svg>
  );
}
