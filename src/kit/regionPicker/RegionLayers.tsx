/*
 * Turns regions into shapes and marks for two map layers, and a press on either layer back into an
 * action that selects or deselects. Each shape and mark carries the id of its region, by which
 * `toggle` finds the region again. The component keeps no selection of its own: the colours change
 * when a new selectedRegions comes in.
 */
import { memo, useMemo } from 'react';
import { useAppDispatch } from '../../core/store/store';
import { MarkLayer } from '../../platform/map/layers/MarkLayer';
import { ShapeLayer } from '../../platform/map/layers/ShapeLayer';
import type { MapMark, MapShape } from '../../platform/map/types';
import { convertMapPointFormatFromGeoJSON, createMapPolygonFormatFromGeojson } from '../../reference/places/geometry';
import type { Region } from '../../reference/places/region';
import { colors } from '../theme/colors';
import { isAmong, toggleRegion } from './selection';
import type { RegionActions, RegionPickerState } from './state';

/**
 * Gives one shape for each polygon, so a region in two parts gets two shapes with the same id, and
 * a press on either part toggles the whole region. Only the first ring of a polygon is used, which
 * is the outer one in GeoJSON. A region without bounds_polygon gets no outline, but its name is
 * still on the map.
 */
const outlinesOf = ({ id, bounds_polygon }: Region, isSelected: boolean): MapShape[] =>
  (bounds_polygon?.coordinates ?? []).map(([outline]) => ({
    id,
    points: createMapPolygonFormatFromGeojson(outline),
    strokeColor: colors.blue,
    fillColor: isSelected ? colors.transparentBlue : undefined,
  }));

// Where there is no room for all names, those of the selected regions stay, and the others become dots.
const labelOf = ({ id, name, center_point }: Region, isSelected: boolean): MapMark => ({
  id,
  point: convertMapPointFormatFromGeoJSON(center_point.coordinates),
  look: { text: name, color: colors.white, textColor: isSelected ? colors.blue : colors.dark, dot: colors.blue },
  rank: Number(isSelected),
});

type RegionLayersProps = Pick<RegionPickerState, 'regions' | 'selectedRegions'> & { actions: RegionActions };

/** The outlines and the names of regions on a map. A press on either toggles its region. */
export const RegionLayers = memo(function RegionLayers({ actions, regions, selectedRegions }: RegionLayersProps) {
  const dispatch = useAppDispatch();
  // isAmong compares ids, so a region that was fetched again still counts as selected.
  const { outlines, labels } = useMemo(
    () => ({
      outlines: regions.flatMap((region) => outlinesOf(region, isAmong(selectedRegions, region))),
      labels: regions.map((region) => labelOf(region, isAmong(selectedRegions, region))),
    }),
    [regions, selectedRegions],
  );
  const toggle = (id: MapMark['id']) => {
    // Searches the current regions only. If the pressed one has just been replaced by a newer
    // result, nothing happens.
    const region = regions.find((candidate) => candidate.id === id);
    if (region) dispatch(toggleRegion(actions, region, isAmong(selectedRegions, region)));
  };
  return (
    <>
      <ShapeLayer shapes={outlines} onPress={toggle} />
      <MarkLayer marks={labels} onPress={toggle} />
    </>
  );
});
