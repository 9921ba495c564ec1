import { upperFirst } from 'es-toolkit';
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import IconButton from '@/lumo/src/components/core/IconButton';
import { BoyIcon, EditIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { DynamicConfig } from '../../shell/data/config';
import type { IPatient } from '../../shell/data/patients';
import { generateStyles } from './ChoosePatient.styles';

interface IPatientSelectProps {
  data: IPatient;
  /** Of the selected patient. */
  patientId?: IPatient['id'];
  config?: DynamicConfig['choosePatient'];
  /** An edit that begins with the patient of before would take an earlier one back. */
  isOutdated: boolean;
  setSelectedPatient: (patient: IPatient) => void;
  handleFormEditClick: (patient: IPatient) => void;
}

const detailLine = ({ gender, age, weight }: IPatient): string =>
  [gender && `${upperFirst(gender)} | `, age && `${age} years | `, weight && `${weight} kgs`].join('');

export function PatientSelect({
  data,
  patientId,
  config,
  isOutdated,
  setSelectedPatient,
  handleFormEditClick,
}: IPatientSelectProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const isSelected = data.id === patientId;
  const icon = config?.patientIcons?.[data.gender ?? ''];
  return (
    <View style={[styles.card, isSelected && styles.selectedCard]}>
      <CustomPressable accessibilityRole="radio" aria-checked={isSelected} onPress={() => setSelectedPatient(data)}>
        <View style={styles.row}>
          <View style={styles.iconBox}>
            {icon ? <OptimizedImage source={{ uri: icon }} style={styles.icon} /> : <BoyIcon size={32} />}
          </View>
          <View style={styles.details}>
            <Typography variant="x-small" style={styles.secondary}>
              {config?.selectPatientContainerTitle ?? 'Child Details'}
            </Typography>
            <Typography variant="cta-label-sm">{data.name}</Typography>
            <Typography variant="x-small">{detailLine(data)}</Typography>
          </View>
        </View>
        {isSelected && (
          <View style={styles.band}>
            <Typography variant="body-base-bold" style={styles.bandText}>
              Selected
            </Typography>
          </View>
        )}
      </CustomPressable>
      <IconButton
        accessibilityLabel={`Edit ${data.name ?? 'patient'}`}
        aria-busy={isOutdated}
        activeOpacity={0.5}
        style={styles.edit}
        onPress={() => handleFormEditClick(data)}
      >
        <EditIcon />
      </IconButton>
    </View>
  );
}
