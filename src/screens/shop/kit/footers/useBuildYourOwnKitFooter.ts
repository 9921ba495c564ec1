import { useEffect, useState } from 'react';

interface IUnlock {
  isButtonDisabled: boolean;
  /** Another one is another unlock. */
  onMilestoneUnlocked?: () => void;
  /** Milliseconds. */
  animationDuration: number;
}

/** Reports each unlock of the kit, and celebrates it for a while. */
export function useBuildYourOwnKitFooter({ isButtonDisabled, onMilestoneUnlocked, animationDuration }: IUnlock) {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (isButtonDisabled) return undefined;
    onMilestoneUnlocked?.();
    const timer = setTimeout(() => setIsOver(true), animationDuration);
    return () => {
      clearTimeout(timer);
      setIsOver(false);
    };
  }, [isButtonDisabled, onMilestoneUnlocked, animationDuration]);
  return { showConfetti: !isButtonDisabled && !isOver, handleLottieClick: () => setIsOver(true) };
}
