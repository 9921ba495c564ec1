export { anyRecord, list, needed, openRecord, orElse, record, type RecordShape, table } from './collections';
export { converted, either, type Shape, type Shaped, shapeOf } from './shape';
export { address, amount, anything, callback, filledText, flag, identifier, number, oneOf, text } from './values';
