import { address, imageStyle, record, text, textStyle, viewStyle } from '@/core/shape';
import { ShowMore } from '@/lumo/src/components/common/ShowMore';
import { ctaAction } from '@/widgets/ctaAction';
import { behindShape } from '@/widgets/runtime';

export const showMoreRow = record({
  startText: text,
  containerActions: ctaAction,
  endText: text,
  endTextActions: ctaAction,
  image: address,
  config: record({ container: viewStyle, startText: textStyle, endText: textStyle, image: imageStyle }),
  nativeIds: record({ containerNativeId: text, startText: text, endText: text }),
});

/** The library's heading row as a widget. */
export const ShowMoreRow = behindShape(showMoreRow, ShowMore);
