import { FlatList, StyleSheet, View } from 'react-native';

import { type IPastAppointment, type IPastAppointmentProps, PastAppointment } from '../PastAppointment';

export interface IPastAppointmentsProps extends Omit<IPastAppointmentProps, 'data'> {
  pastAppointments?: readonly IPastAppointment[];
}

const Separator = () => <View style={styles.separator} />;

export function PastAppointmentsList({ pastAppointments = [], ...forEveryCard }: IPastAppointmentsProps) {
  return (
    <FlatList
      data={pastAppointments}
      keyExtractor={({ appointmentDetails }, place) => appointmentDetails?.id ?? `place-${place}`}
      renderItem={({ item }) => <PastAppointment {...forEveryCard} data={item} />}
      ItemSeparatorComponent={Separator}
      showsVerticalScrollIndicator={false}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'center', width: '95%' },
  separator: { margin: 5 },
});
