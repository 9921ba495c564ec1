import { Path, Svg } from 'react-native-svg';

export function AlertIcon({ iconColor = '#F3AA3C' }: { iconColor?: string }) {
  return (
    <Svg width={16} height={15} viewBox="0 0 16 15">
      <Path
        fill={iconColor}
        fillRule="evenodd"
        d="M6.7 1.1a1.5 1.5 0 0 1 2.6 0l6.5 11.4a1.5 1.5 0 0 1-1.3 2.2h-13a1.5 1.5 0 0 1-1.3-2.2zM7.2 4.6v5h1.6v-5zm0 6.3v1.6h1.6v-1.6z"
      />
    </Svg>
  );
}
