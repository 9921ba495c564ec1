import { Path, Svg } from 'react-native-svg';

function Outline({ path }: { path: string }) {
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16" fill="none">
      <Path d={path} stroke="#121212" strokeWidth={0.8} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}

export const ClockIcon = () => <Outline path="M8 1.4A6.6 6.6 0 1 0 8 14.6A6.6 6.6 0 1 0 8 1.4ZM8 4V8L10.7 9.3" />;

/** A script character beside a letter. */
export const LanguageIcon = () => (
  <Outline path="M1.5 3.5H9.5M5.5 1.7V3.5M7.8 3.5C7.3 6.2 5.3 8.5 2.3 10M3.5 5.7C4.3 7.4 5.5 8.6 7.2 9.5M8 14.5L11.3 7.5L14.6 14.5M9.1 12.2H13.5" />
);
