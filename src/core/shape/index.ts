export {
  anyRecord,
  filledList,
  list,
  listOrNull,
  needed,
  openRecord,
  orElse,
  provided,
  record,
  table,
} from './collections';
export { color, dimension, imageStyle, pixels, textProps, textStyle, viewStyle } from './looks';
export { converted, either, type Sent, type Shape, type Shaped } from './shape';
export {
  address,
  amount,
  anything,
  callback,
  count,
  filledText,
  flag,
  identifier,
  isoTime,
  number,
  oneOf,
  text,
  toggle,
} from './values';
