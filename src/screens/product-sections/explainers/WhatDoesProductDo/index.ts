export { type IWhatDoesProductDoProps, WhatDoesProductDo as default } from './WhatDoesProductDo';
export { type IWhatDoesProductDoListProps, WhatDoesProductDoList } from './WhatDoesProductDoList';
