import { Controller, useForm, useFormState } from 'react-hook-form';
import { Keyboard, ScrollView, View } from 'react-native';

import { ClearOfKeyboard } from '@/lumo/src/components/common/ClearOfKeyboard';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { IFormField } from '../../shell/data/formShapes';
import { Field } from './Field';
import { faultOf, firstEntryOf, type IFormValues, valuesOf } from './fieldRules';
import { generateStyles } from './Form.styles';
import type { IFormActions } from './SimilarQuestions';

interface IFormProps {
  /** Read once: other fields or default values need another `key`. */
  fields: readonly IFormField[];
  defaultValues?: IFormValues;
  /** For a field that offers similar questions. */
  actions?: IFormActions;
  isSubmitting: boolean;
  onSubmit: (values: IFormValues) => void;
}

/** Fields that the back end describes, above a "Submit" that is off until all are in order. */
export function Form({ fields, defaultValues = {}, actions, isSubmitting, onSubmit }: IFormProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // By place, not by name: the library would read a dot in the back end's name as a path.
  const { control, handleSubmit } = useForm({
    mode: 'onTouched',
    defaultValues: { entries: fields.map((field) => firstEntryOf(field, defaultValues)) },
  });
  const { isValid } = useFormState({ control });

  function submit(): void {
    Keyboard.dismiss();
    void handleSubmit(({ entries }) => onSubmit(valuesOf(fields, entries, defaultValues)))();
  }

  return (
    <ClearOfKeyboard>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {fields.map((field, place) => (
          <Controller
            key={place}
            control={control}
            name={`entries.${place}`}
            rules={{ validate: (entry) => faultOf(field, entry) }}
            render={({ field: { value, onChange, onBlur }, fieldState: { error } }) => (
              <Field
                field={field}
                value={value}
                error={error?.message}
                actions={actions}
                onChange={onChange}
                onBlur={onBlur}
              />
            )}
          />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <Button
          fullWidth
          label="Submit"
          disabled={!isValid || isSubmitting}
          isLoading={isSubmitting}
          onPress={submit}
        />
      </View>
    </ClearOfKeyboard>
  );
}
