import { Path, Svg } from 'react-native-svg';

export const AddIcon = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
    <Path d="M12 4V20M4 12H20" stroke="#22548A" strokeWidth={2} strokeLinecap="round" />
  </Svg>
);
