import { isImage, isVideo } from './media';

test.each([
  ['https://images.example.com/a.PNG?tr=w-200', 'image'],
  ['a.jpeg', 'image'],
  ['a.mp4', 'video'],
  ['a.mpeg', 'video'],
  ['png', undefined],
  ['', undefined],
])('%s', (path, kind) => {
  expect([isImage(path), isVideo(path)]).toEqual([kind === 'image', kind === 'video']);
});
