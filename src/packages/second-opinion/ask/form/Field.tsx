import { Keyboard, View } from 'react-native';

import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import Typography from '@/lumo/src/components/common/Typography';
import DropDown from '@/lumo/src/components/core/DropDown';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { IFormField } from '../../shell/data/formShapes';
import { generateStyles } from './Form.styles';
import { type IFormActions, SimilarQuestions } from './SimilarQuestions';

interface IFieldProps {
  field: IFormField;
  value: string;
  error?: string;
  actions?: IFormActions;
  onChange: (value: string) => void;
  onBlur: () => void;
}

const TEXTAREA = { multiline: true, numberOfLines: 5 };

export function Field({ field, value, error, actions, onChange, onBlur }: IFieldProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { type, label, placeholder, options } = field;
  if (type === 'select') {
    return (
      <View>
        {!!label && (
          <Typography variant="tag-regular" style={styles.label}>
            {label}
          </Typography>
        )}
        <DropDown
          config={{ label: placeholder || label, options }}
          value={value}
          onOpen={() => Keyboard.dismiss()}
          onSelect={(chosen) => onChange(chosen)}
        />
      </View>
    );
  }
  return (
    <View>
      <ThemedTextInput
        {...(type === 'textarea' && TEXTAREA)}
        label={label}
        accessibilityLabel={label || placeholder}
        placeholder={placeholder}
        keyboardType={type === 'number' ? 'decimal-pad' : 'default'}
        value={value}
        error={error}
        onChangeText={onChange}
        onBlur={onBlur}
      />
      {type === 'question' && actions && <SimilarQuestions typed={value} actions={actions} />}
    </View>
  );
}
