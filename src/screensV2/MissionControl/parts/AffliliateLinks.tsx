import { useState } from 'react';
import { View } from 'react-native';

import { openScreen } from '@/core/navigation';

import type { AffiliateLink } from '../records';
import { AffiliateLinkRow } from './AffiliateLinkRow';
import { SectionHeader } from './SectionHeader';
import { strip } from './StripCard';

/** What the member can recommend. */
export function AffliliateLinks({ list }: { list: AffiliateLink[] }) {
  const [copied, setCopied] = useState<(string | undefined)[]>([]);
  return (
    <View style={strip.section}>
      <SectionHeader
        title="AFFILIATE LINKS"
        onViewAll={() => openScreen('affiliateLinksList', { canGoBack: true })}
      />
      {list.map((link, index) => (
        <AffiliateLinkRow
          key={link._id}
          link={link}
          place={index + 1}
          isCopied={copied.includes(link.sale_page_title_slug)}
          onCopied={() => setCopied(now => [...now, link.sale_page_title_slug])}
        />
      ))}
    </View>
  );
}
