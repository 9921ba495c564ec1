import Typography from '@/lumo/src/components/common/Typography';
import { useSecondsLeft } from '@/lumo/src/hooks/useSecondsLeft';

const twoDigits = (count: number) => String(count).padStart(2, '0');

function useCountDownTimer({ minutes = 5, seconds = 0, appendZero = false }) {
  const secondsLeft = useSecondsLeft(minutes * 60 + seconds);
  const minutesLeft = Math.floor(secondsLeft / 60);
  return {
    countdownMinutes: appendZero ? twoDigits(minutesLeft) : String(minutesLeft),
    countdownSeconds: twoDigits(secondsLeft % 60),
    countdownOver: secondsLeft === 0,
  };
}

/** The time until a doctor calls. */
export function IACountDownTimer({ state = {} }: { state?: { startMinutes?: number; startSeconds?: number } }) {
  const { countdownMinutes, countdownSeconds } = useCountDownTimer({
    minutes: state.startMinutes,
    seconds: state.startSeconds,
    appendZero: true,
  });
  return <Typography variant="body-base-regular">{`${countdownMinutes}: ${countdownSeconds}`}</Typography>;
}
