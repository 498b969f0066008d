import { SearchSheet } from '@/components/sheets/SearchSheet';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

type Props = {
  isVisible: boolean;
  closeModal: () => void;
  onSelect?: (zone: string) => void;
  list: string[];
};

/** Lets the member choose a time zone, with a search by name. */
export const TimezoneModal = ({ isVisible, closeModal, onSelect, list }: Props) => (
  <SearchSheet
    isVisible={isVisible}
    title="Time Zones"
    hint="Select your time zone from list below"
    placeholder="Select your time zone..."
    searchLabel="Search for a time zone"
    emptyLabel="No time zone has this name"
    search={text => list.filter(zone => zone.toLowerCase().includes(text.trim().toLowerCase()))}
    nameOf={zone => zone}
    renderRow={zone => (
      <MyText fontSize={16} color={colors.text}>
        {zone}
      </MyText>
    )}
    onSelect={zone => onSelect?.(zone)}
    onClose={closeModal}
  />
);
