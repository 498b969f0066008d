import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/buttons/Touchable';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { PagedList } from '@/components/lists/PagedList';
import { Sheet } from '@/components/sheets/Sheet';
import { MyText } from '@/components/text/MyText';
import type { PagedList as List } from '@/core/lists/usePagedList';
import type { BookingSlot } from '@/core/records/calendar';
import { colors } from '@/core/theme';

type Props = {
  isVisible: boolean;
  slots: List<BookingSlot>;
  chosenId?: string;
  onChoose: (slot: BookingSlot) => void;
  onClose: () => void;
};

/** The free times of a day. */
export function SlotSheet({ isVisible, slots, chosenId, onChoose, onClose }: Props) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet isVisible={isVisible} onRequestClose={onClose} label="Available Time Slots">
      <View style={[styles.sheet, { height: height * 0.85, paddingBottom: bottom }]}>
        <View style={styles.head}>
          <MyText type="B" fontSize={16} role="heading">
            Available Time Slots
          </MyText>
          <CrossBtn onPress={onClose} />
        </View>
        <PagedList
          list={slots}
          emptyLabel="No free time on this day"
          renderRow={slot => {
            const isChosen = slot.slot_id === chosenId;
            return (
              <Touchable
                style={styles.slot}
                aria-pressed={isChosen}
                onPress={() => {
                  onClose();
                  onChoose(slot);
                }}
              >
                <MyText type={isChosen ? 'M' : 'R'} color={isChosen ? colors.golden : ''}>
                  {slot.start_time} - {slot.end_time}
                </MyText>
              </Touchable>
            );
          }}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingHorizontal: 20,
    backgroundColor: colors.backgorund2,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  head: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  slot: {
    minHeight: 50,
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.boxBorder,
  },
});
