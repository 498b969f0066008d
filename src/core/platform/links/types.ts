/** What a link of the programme carries. */
export type DeepLinkParam = {
  '+clicked_branch_link'?: boolean;
  affiliate_url_name?: string;
  mission_id?: string;
  /** The id of the mission's level. */
  mission_lavel?: string;
  start_mission_button_text?: string;
  created_for?: string;
  sale_page_title_slug?: string;
};

/** Calls back for every opened link, also the one that started the app; returns what ends the subscription. */
export type SubscribeToLinks = (onOpen: (params: DeepLinkParam) => void) => () => void;
