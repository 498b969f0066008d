import { websiteBaseUrl } from '@/core/config';
import { openScreen, openTab } from '@/core/navigation';
import { useWebsitePage } from '@/core/navigation/webPage';
import { pagePath } from '@/core/server';
import { useApp } from '@/core/store';

import type { Agreement, DashboardV1Reply, EarlierData, EarlierTexts } from './records';
import { Reminder } from './reminders';

type Tool = {
  /** Its entry among the growth tools; without it everybody has it. */
  menu?: string;
  done: keyof EarlierData;
  text: keyof EarlierTexts;
  icon?: keyof EarlierTexts;
  open: () => void;
};

const tools: Tool[] = [
  {
    menu: 'kestrix_diary',
    done: 'is_kestrix_diary_added',
    text: 'daily_kestrix_alert_description',
    icon: 'daily_kestrix_alrt',
    open: () => openTab('navigator_DailyKestrix'),
  },
  {
    menu: 'gratitude_daily',
    done: 'is_kestrix_gratitude_added',
    text: 'daily_gratitude_alert_description',
    icon: 'daily_gratitude_alrt',
    open: () => openScreen('gratitudeDaily'),
  },
  {
    menu: 'mediation',
    done: 'is_kestrix_mediation_added',
    text: 'meditation_alert_description',
    icon: 'daily_meditation_alrt',
    open: () => openScreen('meditataionToolDaily'),
  },
  {
    done: 'is_completed_attitude_assessment',
    text: 'attitude_assessment_complete_description',
    open: () => openScreen('attitudeAssessmentQuestion'),
  },
];

/** What is still to be done today, and the agreements that are still to be signed. */
export function ToolReminders({ reply }: { reply: DashboardV1Reply }) {
  const {
    dashboard_data: data = {},
    client_dashboard_setting: texts = {},
    remaining_agreements = [],
  } = reply;
  const menus = useApp(state => state.navbar);
  const growth = menus.find(({ value }) => value === 'growth_tools')?.child_options ?? [];
  const isOpen = (menu?: string) => !menu || growth.some(one => one.value === menu && !one.is_locked);
  return (
    <>
      {tools
        .filter(({ done, menu }) => data[done] !== true && isOpen(menu))
        .map(({ text, icon, open }) => (
          <Reminder
            key={text}
            html={texts[text]}
            icon={icon && texts[icon]}
            button={data.complete_now_button_text}
            onLink={open}
            onPress={open}
          />
        ))}
      {remaining_agreements.map(one => (
        <AgreementReminder key={one._id} agreement={one} icon={texts.plan_agreement_alrt} />
      ))}
    </>
  );
}

function AgreementReminder({ agreement, icon }: { agreement: Agreement; icon?: string }) {
  const { page, plan, is_plan_aggrement_signed: isSigned } = agreement;
  const { isOpening, openPage } = useWebsitePage();
  const [sale, slug] = [page?.sale_page_title_slug, plan?.plan_slug];
  const address = sale && slug && pagePath(`${sale}/agreement/${slug}`);
  return (
    <Reminder
      html={plan?.agrement_configration?.agreement_alert_description}
      icon={icon}
      button="Sign Now"
      isBusy={isOpening}
      onPress={address && !isSigned ? () => openPage(websiteBaseUrl + address) : undefined}
    />
  );
}
