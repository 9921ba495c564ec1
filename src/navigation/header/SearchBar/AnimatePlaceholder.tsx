/*
 * Shows a fixed prefix and, in quotes, a word that changes. This component keeps the position in
 * the list; `AnimationText` types the word, lets it stand and then calls back, which moves the
 * position on or back to 0.
 */
import { useState } from 'react';

import Typography from '@/lumo/src/components/common/Typography';

import { AnimationText } from './AnimationText';

export interface IAnimatePlaceholderProps {
  /** The words, which take turns. */
  animationTextArr?: readonly string[];
  animationTextTimelimit?: number;
  prefix?: string;
  waitTime?: number;
  textColor?: string;
}

/** 'Search for "shampoo"', with a word that changes. */
export function AnimatePlaceholder({
  animationTextArr = [],
  animationTextTimelimit,
  prefix = '',
  waitTime,
  textColor = 'black',
}: IAnimatePlaceholderProps) {
  // The position is part of the `key` below, so two equal words in a row are still typed twice.
  const [position, setPosition] = useState(0);
  // Undefined when the list is empty or became shorter. `AnimationText` then shows nothing, and
  // after its waiting time the position returns to 0.
  const word = animationTextArr[position];
  return (
    <Typography variant="body-base-regular" color={textColor} numberOfLines={1} ellipsizeMode="tail">
      {`${prefix} "`}
      <Typography variant="body-base-bold" color={textColor}>
        <AnimationText
          key={`${position} ${word}`}
          textToAnimate={word}
          textIncrementInterval={animationTextTimelimit}
          waitTime={waitTime}
          onAnimationComplete={() => setPosition(position + 1 < animationTextArr.length ? position + 1 : 0)}
        />
      </Typography>
      {'"'}
    </Typography>
  );
}
