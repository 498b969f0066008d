// Each feature declares its paths, events and pages when it is loaded
import './Start/routes.ts';
import './Start/pages.ts';
import './Onboard/routes.ts';
import './Onboard/pages.ts';
import './Shell/pages.ts';
import './Shell/website.ts';
import './Notifications/routes.ts';
import './Notifications/pages.ts';
import './Media/routes.ts';
import './Media/pages.ts';
import './Shell/address.ts';
import './Feed/routes.ts';
import './Feed/actions.ts';
import './Feed/live.ts';
import './Feed/mentions.ts';
import './Feed/posts.ts';
import './Questions/routes.ts';
