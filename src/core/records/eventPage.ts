/** A page of the member website that sells an event, as it is shown before the event. */
export type UpcomingEventPage = {
  _id: string;
  /** Its address on the member website. */
  page_url?: string;
  is_already_purchase?: boolean;
  mission_control_settings?: {
    /** A key in the file store. */
    banner_image?: string;
    title?: string;
    short_description?: string;
    /** HTML */
    detail_description?: string;
    /** Without it the event can't be bought. */
    button_text?: string;
  };
};
