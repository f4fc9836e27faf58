import { StyleSheet, View } from 'react-native';
import { BannerCardComponent } from '../cards/BannerCardComponent';
import { CardPictureComponent } from '../cards/CardPictureComponent';
import { Sample } from './Sample';

export function CardsSection() {
  return (
    <>
      <Sample name="CardPictureComponent without a picture">
        <View style={styles.place}>
          <CardPictureComponent />
        </View>
      </Sample>
      <Sample name="BannerCardComponent, its picture unreachable">
        <BannerCardComponent banner={{ type: 'banner', link: 'https://example.com', files: [{ path: 'none.jpg' }] }} />
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({ place: { height: 220, marginHorizontal: 20 } });
