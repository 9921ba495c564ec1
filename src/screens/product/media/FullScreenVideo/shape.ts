/*
 * Reads the video screen's route parameters into typed fields; a cta needs a filled actionName,
 * while its params fall back to an empty object.
 */
import { address, anyRecord, color, filledText, flag, needed, orElse, record, text } from '@/core/shape';

export const videoParameters = record({
  video: address,
  backgroundColor: color,
  showCta: flag,
  buttonLabel: text,
  btnBgColor: color,
  btnLabelColor: color,
  cta: record({ actionName: needed(filledText), params: orElse(anyRecord, {}) }),
  shareLink: address,
  shareIcon: address,
  closeIcon: address,
  volumeIcon: address,
  muteIcon: address,
  source: text,
});
