import { type RefObject, useEffect, useRef } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';

/** A field that is left when the keyboard hides. Android's back button alone would leave it its focus. */
export function useKeyboardField(): RefObject<TextInputInstance | null> {
  const field = useRef<TextInputInstance>(null);
  useEffect(() => {
    const hidden = Keyboard.addListener('keyboardDidHide', () => field.current?.blur());
    return () => hidden.remove();
  }, []);
  return field;
}
