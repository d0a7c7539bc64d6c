export { SchematicMap as MapView } from './schematic/SchematicMap';
