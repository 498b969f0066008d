import { lazy, Suspense } from 'react';

import { useApp } from '@/core/store';

import { BookCallModal } from './BookCallModal';
import { UpdateModal } from './UpdateModal';
import { UpgradeMemberShipModal } from './UpgradeMemberShipModal';

// Brings the list of countries along, and hardly ever shows
const ConfirmAddress = lazy(async () => ({ default: (await import('./ConfirmAddress')).ConfirmAddress }));

/** What may open over the tabs soon after they stand: the session start arms at most one. */
export function StartPopups() {
  const isAddressDue = useApp(state => state.isAddressVerfiyCanShow);
  return (
    <>
      <UpdateModal />
      <UpgradeMemberShipModal />
      <BookCallModal />
      {isAddressDue && (
        <Suspense fallback={null}>
          <ConfirmAddress />
        </Suspense>
      )}
    </>
  );
}
