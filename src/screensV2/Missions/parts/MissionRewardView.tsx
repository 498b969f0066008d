import { Fragment, type ReactNode, useRef } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import calendar from '@/assets/icons/calendar.png';
import coin from '@/assets/icons/coin1.png';
import trophy from '@/assets/icons/trophy.png';
import { ProgressImage } from '@/components/images/ProgressImage';
import { BoxView, Divider, Row } from '@/components/layout/boxes';
import { InfoModal, type InfoModalHandle } from '@/components/sheets/InfoModal';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import type { EarnedBadge } from '@/core/records/mission';
import { numFormatter, pluralizeWord } from '@/core/text';
import { colors, theme } from '@/core/theme';

type Props = {
  isQuest?: boolean;
  questReplayAccessDays?: number | string;
  /** A quest's dates, as they are to be read. */
  dateString?: string;
  /** In days. */
  duration?: number;
  /** What can be achieved, and what has been. */
  badges?: EarnedBadge[] | null;
  showEarnedBadges?: boolean;
  badgesEarned?: EarnedBadge[] | null;
  totalCoins?: number;
  acheivedCoins?: number;
  /** Shows the way to the report. */
  onReportPress?: () => void;
};

/** How long a mission takes, and what it pays: what can be earned, and what the member has earned. */
export function MissionRewardView(props: Props) {
  const { isQuest = false, questReplayAccessDays = '', dateString = '', duration = 0 } = props;
  const { badges = [], showEarnedBadges = true, badgesEarned = [] } = props;
  const { totalCoins = 0, acheivedCoins = 0, onReportPress } = props;
  const dialog = useRef<InfoModalHandle>(null);
  const showMore = (more: EarnedBadge[]) =>
    dialog.current?.openModal('', '', false, '', undefined, <BadgeGrid badges={more} />);

  const lasting = [
    <RewardRow icon={calendar} key="duration" label={isQuest ? 'Quest Duration' : 'Mission Duration'}>
      <MyText type="M">{daysText(duration)}</MyText>
    </RewardRow>,
    isQuest && dateString !== '' && (
      <RewardRow icon={calendar} key="dates" label="Dates">
        <MyText type="M">{dateString}</MyText>
      </RewardRow>
    ),
    isQuest && !!questReplayAccessDays && (
      <RewardRow icon={calendar} key="replay" label="Replay Access">
        <MyText type="M">{daysText(Number(questReplayAccessDays))}</MyText>
      </RewardRow>
    ),
  ];
  const hasBadges = Array.isArray(badges) && badges.length > 0;
  const rewards = [
    hasBadges && (
      <RewardRow icon={trophy} key="badges" label="Achievable Badges">
        <FirstBadge badges={badges} onMore={showMore} />
      </RewardRow>
    ),
    showEarnedBadges && Array.isArray(badgesEarned) && (
      <RewardRow icon={trophy} key="earned" label="Badges Earned">
        <FirstBadge badges={badgesEarned} onMore={showMore} />
      </RewardRow>
    ),
    !!totalCoins && (
      <RewardRow icon={coin} key="coins" label="Achievable Coins">
        <MyText type="M">{numFormatter(totalCoins, 1)}</MyText>
      </RewardRow>
    ),
    !!acheivedCoins && (
      <RewardRow icon={coin} key="achieved" label="Coins Earned">
        <MyText type="M">{numFormatter(acheivedCoins, 1)}</MyText>
      </RewardRow>
    ),
  ];
  return (
    <>
      {!!duration && <Rows rows={lasting} />}
      {(!!acheivedCoins || hasBadges || !!totalCoins || showEarnedBadges) && (
        <>
          <Row justifyContent="space-between" alignItems="center" style={styles.heading}>
            <MyText style={theme.main.heading} role="heading">
              Rewards & Badges
            </MyText>
            {onReportPress && (
              <MyText isItalic underlined color={colors.primary2} onPress={onReportPress}>
                View Report
              </MyText>
            )}
          </Row>
          <Rows rows={rewards} />
        </>
      )}
      <InfoModal ref={dialog} />
    </>
  );
}

const daysText = (days: number) => `${days} ${pluralizeWord('days', days)}`;

/** Rows in a box, with rules between them. */
const Rows = ({ rows }: { rows: (false | React.ReactElement)[] }) => (
  <BoxView>
    {rows
      .filter(row => row !== false)
      .map((row, i) => (
        <Fragment key={row.key}>
          {i > 0 && <Divider mt={10} mb={10} />}
          {row}
        </Fragment>
      ))}
  </BoxView>
);

type RowProps = { icon: ImageSourcePropType; label: string; children: ReactNode };

const RewardRow = ({ icon, label, children }: RowProps) => (
  <Row alignItems="center" style={styles.row}>
    <Image
      source={icon}
      style={styles.icon}
      // The coin has its own colours
      tintColor={icon === coin ? undefined : colors.primary2}
      resizeMode="contain"
    />
    <MyText color={colors.silver} style={styles.label}>
      {label}
    </MyText>
    {children}
  </Row>
);

type FirstProps = { badges: EarnedBadge[]; onMore: (more: EarnedBadge[]) => void };

function FirstBadge({ badges: [first, ...more], onMore }: FirstProps) {
  if (!first) return null;
  return (
    <Row alignItems="center" style={styles.badges}>
      <Badge badge={first} />
      {more.length > 0 && (
        <MyText underlined color={colors.primary2} onPress={() => onMore(more)}>
          More
        </MyText>
      )}
    </Row>
  );
}

const Badge = ({ badge }: { badge: EarnedBadge }) => (
  <Row alignItems="center" style={styles.badge}>
    <MyText type="M">{badge.no_of_badges} x</MyText>
    <ProgressImage source={{ uri: Imagesdomain + badge.general_icon?.thumbnail_1 }} style={styles.picture} />
  </Row>
);

const BadgeGrid = ({ badges }: { badges: EarnedBadge[] }) => (
  <View>
    <Row alignItems="center" style={styles.row}>
      <Image source={trophy} style={styles.icon} tintColor={colors.primary2} resizeMode="contain" />
      <MyText style={theme.main.heading}>Badges</MyText>
    </Row>
    <Divider mt={10} />
    <Row flexWrap="wrap">
      {badges.map((badge, i) => (
        <View key={badge._id ?? i} style={[styles.cell, { marginTop: i < 4 ? 10 : 20 }]}>
          <Badge badge={badge} />
        </View>
      ))}
    </Row>
  </View>
);

const styles = StyleSheet.create({
  heading: { marginTop: 20 },
  row: { gap: 10, minHeight: 24 },
  icon: { width: 18, height: 18 },
  label: { flex: 1 },
  badges: { gap: 10 },
  badge: { gap: 5 },
  picture: { width: 20, height: 20 },
  cell: { width: '25%', alignItems: 'center' },
});
