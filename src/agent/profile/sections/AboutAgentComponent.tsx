import { AboutCard } from '../../../kit/profile/AboutCard';
import type { AgentProps } from '../../actions';
import { useMay } from '../../rights';

export function AboutAgentComponent({ agent }: AgentProps) {
  const nothing = useMay('manage', agent)
    ? 'شما توضیحات بیشتری برای خود ثبت نکرده اید'
    : 'ایشان توضیحات بیشتری برای خود ثبت نکرده است';
  // An item of a list does not tell whether there is a biography.
  const text = agent.biography === undefined ? '' : agent.biography || nothing;
  return <AboutCard title="درباره من" code={`کد مشاور: ${agent.id}`} text={text} />;
}
