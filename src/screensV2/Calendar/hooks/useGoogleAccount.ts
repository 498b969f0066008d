import { useEffect, useState } from 'react';

import { askYesNo, showAlert, showError } from '@/core/feedback';
import { allowCalendar, leaveGoogle } from '@/core/platform/signIn';
import type { GoogleAccount } from '@/core/records/calendar';
import type { SiteSettings } from '@/core/records/memberInit';
import { call, succeeded } from '@/core/server';
import { getDataFromlocalStorage } from '@/core/session/storedSession';
import { useOnce } from '@/core/useOnce';
import { linkGoogle, unlinkGoogle } from '../api';
import { readOpening } from '../opening';

/** The Google account whose calendar belongs to the member's, where the programme offers that. */
export function useGoogleAccount(start: GoogleAccount | undefined) {
  const [site, setSite] = useState<SiteSettings>();
  const [account, setAccount] = useState(start);
  const { running, once } = useOnce<'choosing' | 'linking' | 'unlinking'>();
  const [isBusy, setIsBusy] = useState(false);
  useEffect(() => {
    void getDataFromlocalStorage().then(stored => stored && setSite(stored.calendarSettings));
  }, []);

  const link = () =>
    once('linking', async () => {
      const access = await allowCalendar(site ?? {});
      if (!access) return;
      if ('problem' in access) return showAlert('Alert', access.problem);
      setIsBusy(true);
      const reply = await call(linkGoogle, access);
      setIsBusy(false);
      if (!succeeded(reply)) {
        await leaveGoogle(site ?? {}, false);
        return showError(reply);
      }
      showAlert('Connected With Google');
      setAccount(reply.google_account_info);
      setAccount((await readOpening()).account ?? reply.google_account_info);
    });

  const unlink = async () => {
    const answers = { yes: 'AGREE', no: 'CANCEL' };
    if (!(await askYesNo('Confirmation', 'Are you sure you want to remove this account', answers))) return;
    await once('unlinking', async () => {
      setIsBusy(true);
      const reply = await call(unlinkGoogle, undefined);
      setIsBusy(false);
      if (!succeeded(reply)) return reply.hasEndedSession || showAlert('', 'Error');
      showAlert('', 'Access removed Successfully');
      setAccount(undefined);
      await leaveGoogle(site ?? {}, true);
    });
  };
  return { isOffered: site?.is_calendar_enabled === true, account, isBusy, running, link, unlink };
}
