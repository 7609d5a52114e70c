import { Drawing, Line, userLine } from 'kad-ui-library/artwork';

export function ProfileTabIcon({ color }: { color: string }) {
  return (
    <Drawing viewBox="0 0 24 24" width={20} height={20}>
      <Line d={userLine} stroke={color} />
    </Drawing>
  );
}
