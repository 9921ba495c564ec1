/*
 * Checks what a press hands to the page and which parts the card leaves out.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ORIGINS } from '@/config/origins';

import BlogCard from '.';

test('the button gives the post and its address on the one blog to the page', async () => {
  // The card reads the origin when it is pressed, so the replaced value ends up in the address.
  jest.replaceProperty(ORIGINS, 'blog', 'https://blog.example');
  const onReadMore = jest.fn();
  await render(<BlogCard id={7} blogKey="oil-or-serum" actions={{ onReadMore }} />);
  await fireEvent.press(screen.getByText('Read More'));
  expect(onReadMore).toHaveBeenCalledWith(7, 'https://blog.example/blog/oil-or-serum');
});

test('no picture, no tag; no label, no button', async () => {
  // The tag has a text but no picture to lie on. The empty label is kept, because a default only
  // replaces undefined.
  await render(<BlogCard title="Oil or serum?" tag="Hair" ctaButtonText="" />);
  expect(screen.queryByText('Hair')).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
});
