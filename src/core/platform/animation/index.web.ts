export const nativeDriver = { useNativeDriver: false };
