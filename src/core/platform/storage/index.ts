import AsyncStorage from '@react-native-async-storage/async-storage';

/** Plain key-value storage of texts. It throws when the device refuses; the session token has a store of its own. */
export const storage = AsyncStorage;
