import { Path, Svg } from 'react-native-svg';

/** The outline of a pencil. */
export function EditHollowIcon() {
  return (
    <Svg width={17} height={17} viewBox="0 0 17 17" fill="none">
      <Path
        d="M12.75 1.25a2.121 2.121 0 1 1 3 3L5.625 14.375 1.5 15.5l1.125-4.125L12.75 1.25Z"
        stroke="#22548A"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
