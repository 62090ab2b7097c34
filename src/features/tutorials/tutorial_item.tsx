/*
 * Draws one tutorial page and works out how large its picture is. The height comes first, from
 * getPictureHeight, and the width follows from it; the image is then fitted whole into that box.
 * Colours that are not given come from the theme, and parts that are not given are left out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Picture, type PictureSource } from '@/ui/images';
import { AppText } from '@/ui/text';
import { Fonts, useGetTheme } from '@/ui/theme';

export interface TutorialItemProps {
  header?: string;
  renderHeaderTitle?: () => ReactNode;
  renderDescription?: () => ReactNode;
  imageSource?: PictureSource;
  backgroundColor?: string;
  headerTextColor?: string;
  imageSize?: { width?: number; height?: number };
  /** How high the picture may be in a low window. */
  pictureRoom?: number;
}

/**
 * A small screen takes 220 whatever imageSize asks for, so 180 becomes 220 there. pictureRoom caps
 * either case, and caps nothing when left out. TutorialPager calls this as well to place its dots,
 * so a height reckoned elsewhere would part the dots from the picture.
 */
export const getPictureHeight = (
  { imageSize, pictureRoom = Number.POSITIVE_INFINITY }: TutorialItemProps,
  isSmallScreen: boolean,
) => Math.min(isSmallScreen ? 220 : (imageSize?.height ?? 340), pictureRoom);

/** One page of a tutorial: a picture, a title, and what its owner draws beneath. */
export function TutorialItem(props: TutorialItemProps) {
  const { primaryBackgroundColor, primaryTextColor } = useGetTheme();
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const { header, imageSize, backgroundColor = primaryBackgroundColor } = props;
  const height = getPictureHeight(props, isSmallScreen);
  // Keeps the proportions of imageSize at the final height: 240 by 180 held to a height of 90
  // becomes 120 wide.
  const width = (height * (imageSize?.width ?? 343)) / (imageSize?.height ?? 360);

  return (
    <View style={[styles.page, { backgroundColor }]}>
      <Picture
        contentFit="contain"
        source={props.imageSource}
        style={[styles.picture, { width, height }]}
      />
      {!!header && (
        <AppText
          color={props.headerTextColor ?? primaryTextColor}
          role="heading"
          style={[styles.header, { fontSize: isSmallScreen ? 22 : 25 }]}
        >
          {header}
        </AppText>
      )}
      {props.renderHeaderTitle?.()}
      {props.renderDescription?.()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 8, paddingHorizontal: 24 },
  picture: { alignSelf: 'center' },
  header: { fontFamily: Fonts.POPPINS_BOLD, textAlign: 'center' },
});
