import { Path, Svg } from 'react-native-svg';

/** An arrow that turns back on itself. */
export const ResetIcon = () => (
  <Svg width={24} height={25} viewBox="0 0 24 25">
    <Path fill="#121212" d="M12 2 7 6.2l5 4.2V7.2a6.3 6.3 0 1 1-6.3 6.3h-2A8.3 8.3 0 1 0 12 5.2Z" />
  </Svg>
);
