const { withAppDelegate } = require('expo/config-plugins');

const start = 'let delegate = ReactNativeDelegate()';

/** Starts Firebase on iOS: its own plugin does not know the present form of the start file and leaves that out. */
module.exports = config =>
  withAppDelegate(config, file => {
    const text = file.modResults.contents;
    if (text.includes('FirebaseApp.configure()')) return file;
    if (!text.includes(start)) throw new Error('AppDelegate has changed: cannot start Firebase');
    file.modResults.contents = text.replace(start, `FirebaseApp.configure()\n    ${start}`);
    return file;
  });
