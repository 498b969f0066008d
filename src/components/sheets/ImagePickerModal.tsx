import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/buttons/Touchable';
import { MyText } from '@/components/text/MyText';
import { colors, ownColors } from '@/core/theme';

type Props = { photoGalary?: () => void; camera?: () => void; modalClose?: () => void };

/** Where a picture comes from; its caller places it on a sheet of its own and does the picking. */
export const ImagePickerModal = ({ photoGalary, camera, modalClose }: Props) => (
  <PickerBody
    color={ownColors.pickerBody}
    choices={[
      { label: 'Photo Gallery', onPress: photoGalary },
      { label: 'Camera', onPress: camera },
    ]}
    onCancel={modalClose}
  />
);

type BodyProps = {
  color: string;
  choices: { label: string; onPress?: () => void }[];
  onCancel?: () => void;
};

export function PickerBody({ color, choices, onCancel }: BodyProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.sheet, { backgroundColor: color, paddingBottom: bottom + 10 }]}>
      <View style={styles.handle} />
      {choices.map(({ label, onPress }) => (
        <Touchable key={label} style={styles.button} onPress={onPress}>
          <MyText type="M" fontSize={15} color={ownColors.pickerChoice}>
            {label}
          </MyText>
        </Touchable>
      ))}
      <Touchable style={[styles.button, styles.cancel]} onPress={onCancel}>
        <MyText type="M" fontSize={15} color={colors.delete}>
          Cancel
        </MyText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignSelf: 'stretch',
    gap: 5,
    paddingTop: 10,
    paddingHorizontal: 18,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  handle: {
    alignSelf: 'center',
    width: 50,
    height: 5,
    borderRadius: 5,
    marginBottom: 10,
    backgroundColor: ownColors.pickerHandle,
  },
  button: {
    height: 57,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  cancel: { marginTop: 20, boxShadow: `0 1px 4px ${colors.black}22` },
});
