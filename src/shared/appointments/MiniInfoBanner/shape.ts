import { address, amount, color, dimension, either, flag, oneOf, pixels, record, text } from '@/core/shape';

const margin = either(pixels, dimension);

export const miniInfoBannerItem = record({
  displayImage: flag,
  image: address,
  label: text,
  config: record({
    styleContainer: record({
      justifyContent: oneOf(['flex-start', 'flex-end', 'center', 'space-between', 'space-around', 'space-evenly']),
      marginTop: margin,
    }),
    styleImage: record({ width: amount, height: amount, imageMarginLeft: margin }),
    styleLabel: record({ labelColor: color }),
  }),
});
