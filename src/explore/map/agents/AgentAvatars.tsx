/*
 * Draws agents as a row of round pictures with a five-star rating above it. While there are
 * agents, an inner component holds the index of the chosen one: the carousel sets it when it
 * snaps, and the stars follow from that agent's rating. Without agents, empty stars and a
 * placeholder picture stand there instead. Pressing a picture only calls `onPress`; it does not
 * choose an agent.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { AgentItem } from '../../../agent/types';
import { Touchable } from '../../../kit/buttons/Touchable';
import { Carousel } from '../../../kit/lists/Carousel';
import { images } from '../../../kit/pictures/images';
import { RoundPicture } from '../../../kit/pictures/RoundPicture';
import { colors } from '../../../kit/theme/colors';
import { shadow } from '../../../kit/theme/shadow';
import { strings } from '../../../reference/exploreTexts';
import { fullName } from '../../../rules/names';

const { agent_profile, agent_carousel_star_fill, agent_carousel_star_off } = images.agent;

/**
 * Fills whole stars only: a rate of 3.5 rounds to 4 filled stars, 3.4 to 3. The label keeps the
 * unrounded rate.
 */
const Stars = ({ rate }: { rate: number }) => (
  <View role="img" aria-label={`${rate} از ۵`} style={styles.stars}>
    {[1, 2, 3, 4, 5].map((star) => (
      <Image
        key={star}
        source={star <= Math.round(rate) ? agent_carousel_star_fill.star : agent_carousel_star_off.star}
        style={styles.star}
      />
    ))}
  </View>
);

interface AgentAvatarsProps {
  agents: readonly AgentItem[];
  onPress: () => void;
  /** Whether the placeholder for "no agents" can be pressed too. */
  isNobodyPressable?: boolean;
}

/** The faces of the agents side by side, under the stars of the one in the middle. */
export function AgentAvatars({ agents, onPress, isNobodyPressable }: AgentAvatarsProps) {
  // Keeps the empty list away from `Avatars`, which reads a rating from `agents[current]` and
  // would fail on index -1.
  if (agents.length > 0) return <Avatars agents={agents} onPress={onPress} />;
  const nobody = <Image source={agent_profile} style={styles.nobody} />;
  return (
    <>
      <Stars rate={0} />
      {isNobodyPressable ? (
        <Touchable aria-label={strings.this_area_agents} hitSlop={4} onPress={onPress}>
          {nobody}
        </Touchable>
      ) : (
        nobody
      )}
    </>
  );
}

function Avatars({ agents, onPress }: AgentAvatarsProps) {
  // Begins in the middle, or left of it for an even count: index 2 of five agents, index 1 of
  // four. Later lists do not reset it.
  const [chosen, setChosen] = useState(Math.floor((agents.length - 1) / 2));
  // The next area may have fewer agents.
  const current = Math.min(chosen, agents.length - 1);
  // If index 4 was chosen and three agents are left, `current` is 2, while `chosen` stays 4 until
  // the next snap.
  return (
    <>
      <Stars rate={agents[current].average_overall_rate ?? 0} />
      <Carousel
        items={agents}
        keyOf={({ id }) => id}
        width={200}
        itemWidth={40}
        index={current}
        inactiveScale={0.9}
        onSnap={setChosen}
        label={strings.this_area_agents}
        style={styles.avatars}
        renderItem={({ user }) => (
          <Touchable aria-label={fullName(user)} onPress={onPress} style={styles.avatar}>
            <RoundPicture path={user.display_picture_path} placeholder={agent_profile} size={34} />
          </Touchable>
        )}
      />
    </>
  );
}

/**
 * The sizes depend on each other: an avatar is as wide as the carousel's `itemWidth` of 40, and
 * its two borders of 3 leave 34 for the picture.
 */
const styles = StyleSheet.create({
  stars: {
    flexDirection: 'row-reverse',
    gap: 2,
    marginBottom: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 9,
    // Keeps the stars visible on any colour of the map.
    backgroundColor: '#FFFFFFEB',
    ...shadow('0 1px 4px #00000026'),
  },
  star: { width: 12, height: 12 },
  nobody: { width: 40, height: 40, borderRadius: 20 },
  avatars: { height: 40 },
  avatar: {
    width: 40,
    height: 40,
    borderWidth: 3,
    borderRadius: 20,
    borderColor: colors.white,
    backgroundColor: colors.white,
    ...shadow('0 1px 4px #00000033'),
  },
});
