import type { Coordinates } from 'kad-contracts/common';
import { useEffect, useRef, useState } from 'react';
import { fetchDirections } from '../../addresses/map/fetchDirections';
import { hasDeviated, trimRoute } from '../../addresses/map/route';

/**
 * The road from the driver to the destination. New directions are requested only when one of the two has left the road
 * that is known, and one request runs at a time.
 */
export function useRoadAhead(origin: Coordinates, destination: Coordinates): Coordinates[] {
  const [route, setRoute] = useState<Coordinates[]>([]);
  const isAsking = useRef(false);
  const lastQuestion = useRef<string>(undefined);

  useEffect(() => {
    const question = JSON.stringify([origin, destination]);
    if (isAsking.current || question === lastQuestion.current) return;
    if (!hasDeviated(route, origin) && !hasDeviated(route, destination)) return;
    isAsking.current = true;
    lastQuestion.current = question;
    fetchDirections(origin, destination).then((directions) => {
      isAsking.current = false;
      setRoute(directions);
    });
  }, [route, origin, destination]);

  return trimRoute(route, origin);
}
