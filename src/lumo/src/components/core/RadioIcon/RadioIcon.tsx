import PlainRadioButton from '../../common/PlainRadioButton';

/** A radio mark. The row around it takes the press. */
export const RadioIcon = ({ isChecked }: { isChecked?: boolean }) => <PlainRadioButton isChecked={isChecked} />;
