import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import CheckBox from '@/lumo/src/components/common/CheckBox';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { FormOption, IAnswerRecord } from '@/stores/form-questions';

import { optionStyles } from './styles';

export interface IOptionProps {
  /** `category` is the one whose colours the option takes. */
  state: FormOption & { isSelected: boolean; category: string; isNoUiType: boolean; multiSelect: boolean };
  actions: {
    onOptionSelected: (value: IAnswerRecord) => void;
    onCategorySelect?: (code: string) => void;
    onRxCategoryChange?: (code: string) => void;
  };
}

type State = IOptionProps['state'];

const useStyles = ({ category, isSelected }: State) => useThemedStyleSheet(optionStyles, { category, isSelected });
const variantOf = ({ isSelected }: State) => (isSelected ? 'body-base-bold' : 'body-base-regular');
const recordOf = ({ option, text, isNavigation = false, link = {} }: State) => ({ option, text, isNavigation, link });

interface IChoiceProps extends IOptionProps {
  style: StyleProp<ViewStyle>;
  children: ReactNode;
  onPress?: () => void;
}

/** A single choice is sent at once, so it is a button. */
const Choice = ({ state, actions, onPress, ...rest }: IChoiceProps) => (
  <CustomPressable
    accessibilityRole={state.multiSelect ? 'checkbox' : 'button'}
    aria-checked={state.multiSelect ? state.isSelected : undefined}
    onPress={onPress ?? (() => actions.onOptionSelected(recordOf(state)))}
    {...rest}
  />
);

export function ChatOptionColumn({ state, actions }: IOptionProps) {
  const styles = useStyles(state);
  return (
    <Choice state={state} actions={actions} style={styles.box}>
      <Typography variant={variantOf(state)} style={[styles.boxText, state.isNoUiType && styles.centredText]}>
        {state.text}
      </Typography>
    </Choice>
  );
}

export function ChatOptionRow({ state, actions }: IOptionProps) {
  const styles = useStyles(state);
  return (
    <Choice state={state} actions={actions} style={styles.box}>
      <Typography variant={variantOf(state)} style={styles.boxText}>
        <RenderHtml>{state.text}</RenderHtml>
      </Typography>
    </Choice>
  );
}

export function ChatOptionRounded({ state, actions }: IOptionProps) {
  const styles = useStyles(state);
  return (
    <Choice state={state} actions={actions} style={styles.rounded}>
      <View style={styles.ring}>
        <OptimizedImage
          source={{ uri: state.icon }}
          viewWidth="SMALL"
          resizeMode="contain"
          style={styles.roundPicture}
        />
      </View>
      <Typography variant="body-base-regular" numberOfLines={2} style={styles.centredText}>
        {state.text}
      </Typography>
    </Choice>
  );
}

export function CategorySelectionOption({ state, actions }: IOptionProps) {
  const { appointment_category: code = '', category, isChecked } = state;
  const { PRIMARY } = useTheme().DLS.COLOR;
  const styles = useStyles(state);

  function choose(): void {
    actions.onOptionSelected({ ...recordOf(state), category });
    actions.onCategorySelect?.(code);
    actions.onRxCategoryChange?.(code);
  }

  return (
    <Choice state={state} actions={actions} style={styles.card} onPress={choose}>
      <View style={styles.cardSquare}>
        <OptimizedImage
          source={{ uri: state.icon }}
          viewWidth="SMALL"
          resizeMode="contain"
          style={styles.cardPicture}
        />
      </View>
      <Typography variant="body-base-bold" style={styles.cardText}>
        {state.text}
      </Typography>
      <CheckBox
        state={{ isChecked }}
        config={{
          outerSquareCheckedColor: PRIMARY[500],
          innerSquareCheckedColor: PRIMARY[500],
          outerSquareStyle: styles.checkBox,
          innerSquareStyle: styles.tick,
        }}
      />
    </Choice>
  );
}

/** Even ids stand left of the line, odd ones right. */
export function TimelineOption({ state, actions }: IOptionProps) {
  const styles = useStyles(state);
  return (
    <Choice
      state={state}
      actions={actions}
      style={[styles.timelineRow, Number(state.option) % 2 !== 0 && styles.mirrored]}
    >
      <View style={styles.half}>
        <View style={styles.timelineBox}>
          <Typography variant={variantOf(state)} style={styles.timelineText}>
            {state.text}
          </Typography>
        </View>
      </View>
      <View style={styles.axis}>
        <View style={styles.line} />
        <View style={styles.dot} />
      </View>
      <View style={styles.half} />
    </Choice>
  );
}
