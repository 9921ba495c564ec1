import { compact } from 'es-toolkit';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { Prescription, PreviewConfig } from './shape';
import { documentStyles } from './styles';

const INSTRUCTIONS = [
  ['lifestyle', 'Lifestyle'],
  ['specialConsult', 'Special consultation'],
  ['suggestDiagnostics', 'Suggested tests'],
  ['suggestProcedure', 'Suggested procedure'],
] as const;

const Line = ({ children }: PropsWithChildren) => <Typography variant="body-base-regular">{children}</Typography>;

function Section({ heading, children }: PropsWithChildren<{ heading: string }>) {
  const styles = useThemedStyleSheet(documentStyles);
  return (
    <View style={styles.section}>
      <Typography variant="tag-bold" style={styles.heading}>
        {heading}
      </Typography>
      {children}
    </View>
  );
}

function TextSection({ heading, text }: { heading: string; text?: string }) {
  return text ? (
    <Section heading={heading}>
      <Line>{text}</Line>
    </Section>
  ) : null;
}

function TableRow({ cells, isHeading }: { cells: readonly (string | undefined)[]; isHeading?: boolean }) {
  const styles = useThemedStyleSheet(documentStyles);
  return (
    <View style={styles.row}>
      {cells.map((cell, column) => (
        <View key={column} style={styles.cell}>
          <Typography variant={isHeading ? 'tag-bold' : 'tag-regular'}>{cell}</Typography>
        </View>
      ))}
    </View>
  );
}

/** A prescription as it is printed. What the doctor left empty is left out. */
export function PrescriptionDocument({ rx, config }: { rx: Prescription; config: PreviewConfig }) {
  const styles = useThemedStyleSheet(documentStyles);
  const instructions = INSTRUCTIONS.filter(([field]) => rx.generalInstructions?.[field]);
  const days = rx.nextAppointment;

  return (
    <View style={styles.document}>
      <View style={styles.letterhead}>
        {!!config.rxSymbolImage && (
          <OptimizedImage
            source={{ uri: config.rxSymbolImage }}
            viewWidth="SMALL"
            resizeMode="contain"
            style={styles.symbol}
          />
        )}
        <View style={styles.doctor}>
          <Typography variant="subheading-bold" style={styles.right}>
            {rx.name}
          </Typography>
          <Typography variant="tag-regular" style={styles.right}>
            {rx.qualification}
          </Typography>
          {!!rx.registrationNumber && (
            <Typography variant="tag-regular" style={[styles.right, styles.faded]}>
              {config.registrationNumberText + rx.registrationNumber}
            </Typography>
          )}
        </View>
      </View>

      <Section heading={config.patientDetailsText}>
        <View style={styles.spread}>
          <Line>{rx.patientName}</Line>
          <Line>{compact([rx.patientAge, rx.patientGender]).join(', ')}</Line>
        </View>
        {!!rx.referenceNo && (
          <Typography variant="tag-regular">{config.referenceNumberText + rx.referenceNo}</Typography>
        )}
        {!!rx.appointmentTime && (
          <Typography variant="tag-regular">{config.dateTimeText + rx.appointmentTime}</Typography>
        )}
      </Section>
      <TextSection heading={config.symptomsText} text={rx.symptoms} />
      <TextSection heading={config.diagnosisText} text={rx.diagnosis} />

      {rx.medicines.length > 0 && (
        <View style={styles.table}>
          <TableRow isHeading cells={[config.medicinesColumnHeading, config.directionsColumnHeading]} />
          {rx.medicines.map((medicine, index) => (
            <TableRow key={index} cells={[medicine.product_name, medicine.frequency]} />
          ))}
        </View>
      )}

      {instructions.length > 0 && (
        <Section heading={config.generalInstructionsText}>
          {instructions.map(([field, label]) => (
            <View key={field}>
              <Typography variant="tag-regular" style={styles.faded}>
                {label}
              </Typography>
              <Line>{rx.generalInstructions?.[field]}</Line>
            </View>
          ))}
        </Section>
      )}
      <TextSection
        heading={config.nextAppointmentText}
        text={days ? `After ${days} day${days === 1 ? '' : 's'}` : ''}
      />
      {!!rx.doctorSign && (
        <OptimizedImage
          accessibilityLabel="The doctor's signature"
          source={{ uri: rx.doctorSign }}
          viewWidth="HALF"
          resizeMode="contain"
          style={styles.signature}
        />
      )}
    </View>
  );
}
