import { ScrollView, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { PlusIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { IScreenProps } from '@/navigation/routeTable';

import { AppLayoutLocal } from '../../shell/AppLayoutLocal';
import { FailureView } from '../../shell/FailureView';
import { getConfig, useDynamicConfigStore } from '../../shell/stores/useDynamicConfigStore';
import { SO_STRINGS } from '../../shell/strings';
import { generateStyles } from './ChoosePatient.styles';
import { PatientSelect } from './PatientSelect';
import { useChoosePatient } from './useChoosePatient';

function ChoosePatient(props: IScreenProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const config = useDynamicConfigStore(getConfig)?.choosePatient;
  const { data, hasFailed, refetch, selectedPatient, ...actions } = useChoosePatient(props);
  if (hasFailed) return <FailureView onRetry={refetch} />;
  return (
    <>
      <ScrollView contentContainerStyle={styles.list}>
        {data?.map((patient) => (
          <PatientSelect
            key={patient.id}
            data={patient}
            patientId={selectedPatient?.id}
            config={config}
            isOutdated={actions.isOutdated}
            setSelectedPatient={actions.setSelectedPatient}
            handleFormEditClick={actions.handleFormEditClick}
          />
        ))}
        <CustomPressable style={styles.addNew} onPress={() => actions.handleNewFormClick()}>
          <PlusIcon color={styles.addNewText.color} />
          <Typography variant="body-base-bold" style={styles.addNewText}>
            Add New
          </Typography>
        </CustomPressable>
      </ScrollView>
      <View style={styles.footer}>
        <Button fullWidth label={SO_STRINGS.submit} onPress={actions.handleSuccess} />
      </View>
    </>
  );
}

export const ChoosePatientScreen = (props: IScreenProps) => (
  <AppLayoutLocal title="Who is the patient?">
    <ChoosePatient {...props} />
  </AppLayoutLocal>
);
