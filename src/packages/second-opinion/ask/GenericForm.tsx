import type { IScreenProps } from '@/navigation/routeTable';

import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import { FailureView } from '../shell/FailureView';
import { Form } from './form/Form';
import { useGenericForm } from './useGenericForm';

/** Any form that the back end describes: its fields, where the answers go, and what comes next. */
function GenericForm(props: IScreenProps) {
  const { formId, fields, defaultValues, isLoading, hasFailed, refetch, isSubmitting, handleSubmit } =
    useGenericForm(props);
  if (isLoading) return null;
  if (hasFailed || fields.length === 0) return <FailureView onRetry={refetch} />;
  return (
    <Form
      // An open screen may be given other parameters.
      key={JSON.stringify([formId, defaultValues])}
      fields={fields}
      defaultValues={defaultValues}
      isSubmitting={isSubmitting}
      onSubmit={handleSubmit}
    />
  );
}

export const GenericFormScreen = (props: IScreenProps) => (
  <AppLayoutLocal title="Details">
    <GenericForm {...props} />
  </AppLayoutLocal>
);
