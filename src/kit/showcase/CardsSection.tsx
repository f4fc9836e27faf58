/*
 * Shows the rating, picture, agent, agency and banner cards with fixed data, side by side in their
 * full and sparse forms. It holds no state, and the press handlers do nothing, so what is on
 * screen depends on the props alone.
 */
import { StyleSheet, View } from 'react-native';
import { AgentAgencyCard } from '../cards/AgentAgencyCard';
import { BannerCardComponent } from '../cards/BannerCardComponent';
import { CardPictureComponent } from '../cards/CardPictureComponent';
import { RatingStarsComponent } from '../cards/RatingStarsComponent';
import { images } from '../pictures/images';
import { RoundPicture } from '../pictures/RoundPicture';
import { Sample } from './Sample';

/**
 * The two `AgentAgencyCard`s are a pair of extremes. The first has a rate, a tier, a membership
 * and 18 suggestions; the second has null for rate and tier, no membership, 0 suggestions and a
 * long name that tests the layout. Keep both when the card gets a new optional prop.
 */
export function CardsSection() {
  return (
    <>
      <Sample name="RatingStarsComponent, RoundPicture" isRow>
        <RatingStarsComponent value={3.6} />
        <RatingStarsComponent value={0} starsNumber={false} />
        <RoundPicture path={null} placeholder={images.agent.agent_profile} size={60} />
        <RoundPicture path={null} placeholder={images.agency.profile} size={40} />
      </Sample>
      <Sample name="AgentAgencyCard">
        <View style={styles.cards}>
          <AgentAgencyCard
            kind="مشاور"
            picturePath={null}
            placeholder={images.agent.agent_profile}
            name="سارا محمدی"
            isVerified
            rate={4.2}
            rateNote="از ۱۲ نظر"
            tier="Gold"
            membership="۳ سال عضویت"
            suggestions={18}
            isSuggested
            onPress={() => {}}
          />
          <AgentAgencyCard
            kind="آژانس"
            picturePath={null}
            placeholder={images.agency.profile}
            name="مشاورین املاک پارسیان شعبه مرکزی سعادت آباد"
            rate={null}
            rateNote="بدون نظر"
            tier={null}
            suggestions={0}
            isSuggested={false}
            onPress={() => {}}
          />
        </View>
      </Sample>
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

/**
 * `place` fixes a height of 220 for the picture card, which is given no props to take a size from.
 */
const styles = StyleSheet.create({ cards: { gap: 10 }, place: { height: 220, marginHorizontal: 20 } });
