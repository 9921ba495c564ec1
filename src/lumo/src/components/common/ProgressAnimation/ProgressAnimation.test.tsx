import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import ProgressAnimation, { type IProgressAnimationProps } from '.';

const image = 'https://images.example.com/bar.png';
const milestone = { type: 'static', isForTreatmentMilestones: true, iconPositionOffset: 4 };

/** Of the filled layer, of the uncovered picture and its layer, and the marker's place. */
async function partsOf(props: IProgressAnimationProps) {
  await render(<ProgressAnimation image={image} {...props} />);
  const layers = screen.getByRole('progressbar').children.filter((layer) => typeof layer !== 'string');
  const styles = layers.map((layer) => StyleSheet.flatten(layer.props.style));
  const [picture] = screen.container.queryAll(({ props: { source } }) => source !== undefined);
  return [
    styles[1].width,
    layers.length > 3 && [styles[2].width, StyleSheet.flatten(picture?.props.style).width],
    styles.at(-1).left,
  ];
}

test.each<[IProgressAnimationProps, unknown]>([
  [{ type: 'static', value: 50 }, ['50%', false, '47%']],
  [{ value: 30 }, ['100%', false, '27%']],
  [{ type: 'gradient', value: 50 }, ['100%', ['50%', '150%'], '47%']],
  [{ type: 'gif', value: 100 }, ['100%', ['100%', '100%'], '97%']],
  [{ type: 'static', value: 140, iconPositionOffset: 0 }, ['100%', false, '100%']],
  [{ type: 'static', value: 'most' as never, iconPositionOffset: null as never }, ['0%', false, '0%']],
  [{ ...milestone, value: 0 }, ['4%', false, '0%']],
  [{ ...milestone, value: 9.9 }, ['4%', false, '0%']],
  [{ ...milestone, value: 10 }, ['10%', false, '6%']],
  [{ ...milestone, value: 90.5 }, ['90%', false, '86%']],
])('%j', async (props, parts) => {
  expect(await partsOf(props)).toEqual(parts);
});
