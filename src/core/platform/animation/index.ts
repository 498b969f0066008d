/** For `Animated`: phones move things without the script's help. Sizes and colours can't be moved so. */
export const nativeDriver = { useNativeDriver: true };
